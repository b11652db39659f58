namespace Quarn.Fx.Sprites;

/// <summary>Gives a picture's shader a second picture, kept as a JPEG file.</summary>
public class QuarnSpriteAdditionalJpgTexture : Component
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private string _texturePropertyName = "_Texture";
    [FromScene] private TextFile _jpgTexture;

    protected override void OnCreated()
    {
        var texture = new Texture(2, 2);
        if (texture.Decode(_jpgTexture.Bytes))
            _spriteRenderer.OwnMaterial.Set(_texturePropertyName, texture);
        else
            Log.Error($"{_jpgTexture.AssetName} is no picture", this);
    }
}
