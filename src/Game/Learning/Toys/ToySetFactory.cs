namespace RodIroze.Games.MixMixBox;

/// <summary>Makes a set of toys by its name.</summary>
public abstract class ToySetFactory<TSet> : Component where TSet : Component, IToySet
{
    [FromScene] private List<Toy> _toys;
    [FromScene] private SceneObject _childRoot;

    public IEnumerable<string> Names => _toys.Select(toy => toy.Name);

    public TSet GetToy(string toyName) => _toys.Find(toy => toy.Name == toyName) is { Template: var template }
        ? SceneObject.Copy(template, _childRoot)
        : throw new KeyNotFoundException($"Toy named: {toyName} doesn't exist!");

    public sealed class Toy
    {
        [FromScene] private string _name;
        [FromScene] private TSet _template;

        public string Name => _name;

        public TSet Template => _template;
    }
}
