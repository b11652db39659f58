namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Only the shape stays, in one colour.</summary>
public sealed class QuarnFillColor : QuarnSdfPreProcessorConfig
{
    [FromScene] public Color Color { get; init; } = Color.White;

    public override RGBAImage Process(RGBAImage image) => Change(image, color => Color with { A = color.A > AlphaCutoff ? 1 : 0 });
}
