namespace Engine;

public class Machine : Asset { }

public class Animator : Component
{
    public Machine? Machine { get => throw new NotImplementedException(); set { } }
    public bool Unscaled { get => throw new NotImplementedException(); set { } }
    public float Speed { get => throw new NotImplementedException(); set { } }
    public void Trigger(string name) { }
    public void Reset(string name) { }
    public void Set(string name, bool value) { }
    public void Set(string name, int value) { }
    public void Set(string name, float value) { }
    public T Get<T>(string name) => throw new NotImplementedException();
    public void Play(string state, int layer = 0, float at = 0, float blend = 0) { }
    public AnimatorState State(int layer = 0) => throw new NotImplementedException();
    public int Layer(string name) => throw new NotImplementedException();
    public void Weigh(int layer, float weight) { }
    public void Apply() { }
    public event Action<AnimatorState>? Entered { add { } remove { } }
    public event Action<AnimatorState>? Left { add { } remove { } }
    public static int Id(string name) => throw new NotImplementedException();
}

public readonly record struct AnimatorState(string Name, string Path, int Layer, float Length, float Seconds, bool Loops)
{
    public int Id { get => throw new NotImplementedException(); }
    public int PathId { get => throw new NotImplementedException(); }
    public bool Is(string nameOrPath) => throw new NotImplementedException();
}
