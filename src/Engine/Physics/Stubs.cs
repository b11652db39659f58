namespace Engine;

public class Collider : Component
{
    public Shape Shape { get => throw new NotImplementedException(); set { } }
    public Vector3 Center { get => throw new NotImplementedException(); set { } }
    public Vector3 Size { get => throw new NotImplementedException(); set { } }
    public float Radius { get => throw new NotImplementedException(); set { } }
    public Mesh? Mesh { get => throw new NotImplementedException(); set { } }
    public bool Trigger { get => throw new NotImplementedException(); set { } }
    public float Friction { get => throw new NotImplementedException(); set { } }
    public float Bounce { get => throw new NotImplementedException(); set { } }
    public Bounds Bounds { get => throw new NotImplementedException(); }
    public Body? Body { get => throw new NotImplementedException(); }
    public void Ignore(Collider other, bool ignore = true) { }
}

public enum Shape { Box, Ball, Capsule, Hull, Mesh }

public class Body : Component
{
    public Vector3 Velocity { get => throw new NotImplementedException(); set { } }
    public Vector3 Spin { get => throw new NotImplementedException(); set { } }
    public float Mass { get => throw new NotImplementedException(); set { } }
    public float Drag { get => throw new NotImplementedException(); set { } }
    public float SpinDrag { get => throw new NotImplementedException(); set { } }
    public bool Kinematic { get => throw new NotImplementedException(); set { } }
    public bool Gravity { get => throw new NotImplementedException(); set { } }
    public bool Collides { get => throw new NotImplementedException(); set { } }
    public bool Fast { get => throw new NotImplementedException(); set { } }
    public Axes Frozen { get => throw new NotImplementedException(); set { } }
    public void Push(Vector3 force, bool perMass = false, Vector3? at = null) { }
    public void Glide(Vector3 to, Quaternion? turn = null) { }
}

[Flags] public enum Axes { None, MoveX = 1, MoveY = 2, MoveZ = 4, TurnX = 8, TurnY = 16, TurnZ = 32 }

public static class Physics
{
    public static int Cast(Ray ray, Span<Hit> into, int layers = -1, float length = 1000) => throw new NotImplementedException();
    public static int CastBall(Ray ray, float radius, Span<Hit> into, int layers = -1, float length = 1000) => throw new NotImplementedException();
}

public class ColliderRaycaster : Raycaster
{
    public override void Cast(Pointer pointer, List<Hit> hits) { }
    public int Sees { get => throw new NotImplementedException(); set { } }
}
