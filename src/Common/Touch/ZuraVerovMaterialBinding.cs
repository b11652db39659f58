namespace Zuraverov.Config;

/// <summary>The same picture in three materials: its own, that of something locked, that of something just won.</summary>
public class ZuraVerovMaterialBinding
{
    private const string Texture = "_MainTex";

    private readonly int _originLayer;

    public ZuraVerovMaterialBinding(Drawable renderer, Material lockedMaterial, Material? appearMaterial)
    {
        this.renderer = renderer;
        _originLayer = renderer.Object.Layer;
        originMaterials = renderer.Materials;
        // A picture brings its pixels itself, and is drawn together with others of the same material.
        bool isPicture = renderer is Picture;
        lockedMaterials = isPicture ? [lockedMaterial] : [.. originMaterials.Select(origin => With(lockedMaterial, origin))];
        if (appearMaterial == null)
            appearMaterials = originMaterials;
        else
            appearMaterials = isPicture ? [appearMaterial.Copy()] : [.. originMaterials.Select(origin => With(appearMaterial, origin))];
    }

    public Drawable renderer { get; }

    public Material[] originMaterials { get; }

    public Material[] lockedMaterials { get; }

    public Material[] appearMaterials { get; }

    public void SetOriginLayer() => SetRenderLayer(_originLayer);

    public void SetRenderLayer(int layer) => renderer.Object.Layer = layer;

    private static Material With(Material look, Material origin)
    {
        if (!origin.Has(Texture))
            return origin;
        var copy = look.Copy();
        copy.Set(Texture, origin.Get<Texture>(Texture));
        return copy;
    }
}
