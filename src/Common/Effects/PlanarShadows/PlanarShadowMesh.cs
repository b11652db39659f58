namespace QuarnFx.PlanarShadows;

/// <summary>One shadow of one picture or model: the same form, dark and flat on the floor.</summary>
public sealed class PlanarShadowMesh : Component
{
    private const string Texture = "_MainTex";

    private Drawable _origin, _renderer;
    private Material? _material;

    public void Init(Drawable origin, int order)
    {
        _origin = origin;
        _renderer = origin is Model ? Object.Add<Model>() : Object.Add<Picture>();
        _renderer.Order = order;
    }

    // By its place, not by a shader that moves its points: so only these pixels are drawn anew when a figure breathes.
    /// <param name="lean">How far it falls to the side for each unit of height.</param>
    /// <param name="flat">How much of the height is left. What is above it in the tree has that already.</param>
    public void Lay(Material material, Color color, float floor, float lean, float flat)
    {
        if (!Object.Active)
            Object.Active = true;
        if (_material != material)
            _renderer.Material = OfItsForm(_material = material);
        _renderer.Color = color;
        TakeForm();
        var place = _origin.Object.Position;
        float high = place.Y - floor;
        Object.Position = new Vector3(place.X + high * lean, floor + high * flat, place.Z);
        Object.LocalRotation = _origin.Object.Rotation;
        Object.LocalScale = _origin.Object.Scale;
    }

    public void Hide()
    {
        if (Object.Active)
            Object.Active = false;
    }

    private void TakeForm()
    {
        if (_renderer is Model model && _origin is Model solid)
            model.Mesh = solid.Mesh;
        else if (_renderer is Picture picture && _origin is Picture flat)
            (picture.Sprite, picture.Size) = (flat.Sprite, flat.Size);
    }

    // A model may be larger than what its texture shows.
    private Material OfItsForm(Material material)
    {
        if (_origin is not Model || !_origin.Material.Has(Texture))
            return material;
        var own = material.Copy();
        own.Set(Texture, _origin.Material.Get<Texture>(Texture));
        return own;
    }
}
