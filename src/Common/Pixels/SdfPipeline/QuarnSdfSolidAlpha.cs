namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Pixels are opaque or clear, nothing between.</summary>
public sealed class QuarnSdfSolidAlpha : QuarnSdfPreProcessorConfig
{
    public override RGBAImage Process(RGBAImage image) => Change(image, color => color with { A = color.A < AlphaCutoff ? 0 : 1 });
}
