namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Makes room around a shape, so that its distances don't end at the picture's edge.</summary>
public sealed class QuarnSdfExpand : QuarnSdfPreProcessorConfig
{
    /// <summary>On each side, in pixels.</summary>
    [FromScene] public int ExpandSize { get; init; } = 32;

    /// <summary>Clear borders go first.</summary>
    [FromScene] public bool Crop { get; init; } = true;

    public override RGBAImage Process(RGBAImage image) => image.SetTransparentPaddings(ExpandSize, AlphaCutoff, Color.White with { A = 0 }, Crop, out _);
}
