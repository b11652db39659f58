namespace Engine;

/// <summary>Something that cameras see. On a canvas it fills its Frame.</summary>
public abstract class Drawable : Component, IColored
{
    private Color _color = Color.White;
    private uint _tint = uint.MaxValue;
    private Material? _ownMaterial;
    private Frame? _frame;
    private int _frameVersion = -1;
    private Material[] _materials = [];

    public Color Color
    {
        get => _color;
        set => (_color, _tint) = (value, Painter.Pack(value, 1));
    }

    /// <summary>Higher ones are drawn over lower ones of the same sort group.</summary>
    public int Order { get; set => SceneObject.ChangeTree(ref field, value); }

    /// <summary>In the world, along its axes.</summary>
    public virtual Bounds Bounds
    {
        get
        {
            var box = Extent;
            ref readonly var place = ref Object.ToWorld;
            var bounds = new Bounds(Vector3.Transform(new Vector3(box.X, box.Y, 0), place), Vector3.Zero);
            bounds = bounds.With(Vector3.Transform(new Vector3(box.X + box.Width, box.Y, 0), place));
            bounds = bounds.With(Vector3.Transform(new Vector3(box.X, box.Y + box.Height, 0), place));
            return bounds.With(Vector3.Transform(new Vector3(box.X + box.Width, box.Y + box.Height, 0), place));
        }
    }

    public MaskMode Masked { get; set; }

    /// <summary>On a canvas it takes touches.</summary>
    public bool Blocks { get; set; } = true;

    /// <summary>Shared with others.</summary>
    public Material Material
    {
        get => _materials.Length > 0 ? _materials[0] : Material.Plain;
        set => Materials = [value];
    }

    /// <summary>One a part of the mesh.</summary>
    public Material[] Materials
    {
        get => _materials;
        set => (_materials, _ownMaterial) = (value, null);
    }

    /// <summary>Its own copy from the first read on.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (_ownMaterial is null)
            {
                _ownMaterial = Material.Copy();
                _materials = _materials.Length > 1 ? [_ownMaterial, .. _materials[1..]] : [_ownMaterial];
            }
            return _ownMaterial;
        }
    }

    /// <summary>None for the plain one.</summary>
    internal Material? UsedMaterial => MaterialOf(0);

    /// <summary>Further parts of a mesh show its last material.</summary>
    internal Material? MaterialOf(int part)
    {
        if (_materials.Length == 0)
            return null;
        var material = _materials[Math.Min(part, _materials.Length - 1)];
        return ReferenceEquals(material, Material.Plain) ? null : material;
    }

    /// <summary>What it fills in its object's own space.</summary>
    internal virtual Rect Extent => default;

    /// <summary>Its colour with the opacity of its object and all above, multiplied as the drawing context wants it.</summary>
    internal uint Tint => OwnerUnchecked.Shown == 1 ? _tint : Painter.Pack(_color, OwnerUnchecked.Shown);

    /// <summary>Its object's rectangle on a canvas.</summary>
    internal Frame? Frame
    {
        get
        {
            if (_frameVersion != SceneObject.TreeVersion)
                FindFrame();
            return _frame;
        }
    }

    private void FindFrame() => (_frame, _frameVersion) = (Object.Get<Frame>(), SceneObject.TreeVersion);

    internal abstract void Draw(Painter painter);
}
