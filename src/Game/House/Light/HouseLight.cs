using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Common.Clicks;

/// <summary>Gives all that is drawn below one object a material that knows day and night.</summary>
public sealed class HouseLight : Component
{
    [FromScene] private SceneObject _root;
    [FromScene] private Material _material;

    /// <summary>They shine by themselves.</summary>
    [FromScene] private Picture[] _lamps = [];

    /// <summary>It hangs before the house: whoever is in it is seen by day.</summary>
    [FromScene] private DragSnappingBase _panel;

    // Before others put their own over it.
    protected override void OnCreated()
    {
        foreach (var drawable in _root.FindAll<Drawable>(inactive: true))
            if (drawable is Picture picture && !_lamps.Contains(picture))
                drawable.Material = _material;
        _panel.onSnappingApply += (_, e) => Exchange(e.entry.Object, _material, Material.Plain);
        _panel.onSnappingRemove += (_, e) => Exchange(e.entry.Object, Material.Plain, _material);
    }

    private static void Exchange(SceneObject root, Material from, Material to)
    {
        foreach (var picture in root.FindAll<Picture>(inactive: true))
            if (picture.Material == from)
                picture.Material = to;
    }
}
