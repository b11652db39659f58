namespace Zuraverov.Common.Clicks;

/// <summary>Gives all that is drawn below one object a material that knows day and night.</summary>
public sealed class HouseLight : Component
{
    [FromScene] private SceneObject _root;
    [FromScene] private Material _material;

    /// <summary>They shine by themselves.</summary>
    [FromScene] private Picture[] _lamps = [];

    // Before others put their own over it.
    protected override void OnCreated()
    {
        foreach (var drawable in _root.FindAll<Drawable>(inactive: true))
            if (drawable is Picture picture && !_lamps.Contains(picture))
                drawable.Material = _material;
    }
}
