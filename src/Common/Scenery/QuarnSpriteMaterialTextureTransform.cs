namespace Quarn.Fx.Sprites;

/// <summary>Tells a shader the way from the world into this object, so that a pattern stays fixed to it.</summary>
public class QuarnSpriteMaterialTextureTransform : Component, IBeforeDraw
{
    [FromScene] private Drawable _renderer;
    [FromScene] private string _centerPropertyName = "_TextureTransform";

    public void OnDraw(Camera camera) => _renderer.OwnMaterial.Set(_centerPropertyName, Object.ToLocal);
}
