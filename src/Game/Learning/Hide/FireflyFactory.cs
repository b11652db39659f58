namespace RodIroze.Games.Hide;

public sealed class FireflyFactory : Component
{
    /// <summary>The first six carry letters and numbers.</summary>
    [FromScene] private Firefly[] _fireflies = [];
    [FromScene] private SceneObject _childRoot;

    /// <param name="fireflyName">A letter or digit to carry, or the name of a firefly that carries none.</param>
    /// <param name="globalColor">Who carries letters and digits.</param>
    public FireflyClick GetFirefly(string fireflyName, int globalColor)
    {
        bool isCarrier = fireflyName.Length == 1;
        string name = isCarrier ? _fireflies[globalColor].Name : fireflyName;
        var template = Array.Find(_fireflies, it => it.Name == name)?.Template
            ?? throw new KeyNotFoundException($"Firefly named: {name}. doesn't exist!");
        var firefly = SceneObject.Copy(template, _childRoot);
        firefly.Object.Name = fireflyName;
        firefly.SetFlag(isCarrier ? fireflyName : "");
        return firefly;
    }

    public sealed class Firefly
    {
        [FromScene] private string _name = "";
        [FromScene] private FireflyClick _template;

        public string Name => _name;

        public FireflyClick Template => _template;
    }
}
