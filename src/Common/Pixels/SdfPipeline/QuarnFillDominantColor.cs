namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>Only the shape stays, in the colour that most of it has.</summary>
public sealed class QuarnFillDominantColor : QuarnSdfPreProcessorConfig
{
    /// <exception cref="TransparentImageException">It has no colour at all.</exception>
    public override RGBAImage Process(RGBAImage image)
    {
        var most = image.Pixels.Where(color => color.A > AlphaCutoff).GroupBy(color => color).MaxBy(group => group.Count()) ?? throw new TransparentImageException();
        return new QuarnFillColor { AlphaCutoff = AlphaCutoff, Color = most.Key }.Process(image);
    }
}
