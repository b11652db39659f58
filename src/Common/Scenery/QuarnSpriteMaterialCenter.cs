namespace Quarn.Fx.Sprites;

/// <summary>Tells a picture's shader where in the world the picture is.</summary>
public class QuarnSpriteMaterialCenter : Component, IBeforeDraw
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private string _centerPropertyName = "_Center";

    public void OnDraw(Camera camera) => _spriteRenderer.OwnMaterial.Set(_centerPropertyName, new Vector4(Object.Position, 0));
}
