namespace QuarnPostProcess;

/// <summary>How much light goes out from bright places.</summary>
public sealed class QuarnBloomConfig : Asset
{
    /// <summary>The glow is drawn so many times smaller.</summary>
    [FromScene] public int downSample = 8;
    [FromScene] public int blurPasses = 1;

    /// <summary>How far each pass spreads it, in pixels of the small picture.</summary>
    [FromScene] public float blurScale = 1.5f;

    /// <summary>Of the picture itself.</summary>
    [FromScene] public float originIntensity = 1;
    [FromScene] public float intensity = 2;

    /// <summary>Only what is brighter glows.</summary>
    [FromScene] public float threshold = 0.5f;
}

/// <summary>Lets the bright places of a camera's picture glow. It costs a pass over the whole picture in each frame.</summary>
[Needs(typeof(Camera))]
public sealed class QuarnBloom : Component
{
    private readonly Material _blur = new("blur"), _bright = new("bright"), _combine = new("bloom");
    private Texture? _glow, _other;

    [FromScene] public QuarnBloomConfig config = new();

    protected override void OnEnabled() => Object.Get<Camera>()!.Drawn += Glow;

    protected override void OnDisabled() => Object.Get<Camera>()?.Drawn -= Glow;

    private void Glow(Texture from, Texture to)
    {
        int width = Math.Max(from.Width / config.downSample, 1), height = Math.Max(from.Height / config.downSample, 1);
        if (_glow?.Width != width || _glow.Height != height)
            (_glow, _other) = (new Texture(width, height, PixelKind.Target), new Texture(width, height, PixelKind.Target));
        Drawing.Copy(from, _glow);
        for (int pass = 0; pass < config.blurPasses; pass++)
        {
            _blur.Set("_Step", new Vector4(config.blurScale / width, 0, 0, 0));
            Drawing.Copy(_glow, _other!, _blur);
            _blur.Set("_Step", new Vector4(0, config.blurScale / height, 0, 0));
            Drawing.Copy(_other!, _glow, _blur);
        }
        _bright.Set("_Intensity", config.intensity);
        _bright.Set("_Threshold", config.threshold);
        Drawing.Copy(_glow, _other!, _bright);
        _combine.Set("_OriginIntensity", config.originIntensity);
        _combine.Set("_BlurTex", _other);
        Drawing.Copy(from, to, _combine);
    }
}
