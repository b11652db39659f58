namespace Quarn.Fx.Sprites.SdfPipeline;

/// <summary>How pictures become fields of distances, and which ones.</summary>
public sealed class QuarnSdfCreationConfig : Asset
{
    /// <summary>One after the other.</summary>
    [FromScene] public List<QuarnSdfPreProcessorConfig> PreProcessors { get; init; } = [];

    /// <summary>In pixels: so far inside the shape it is all opaque.</summary>
    [FromScene] public float InsideDistance { get; init; } = 32;

    /// <summary>So far outside it is all clear.</summary>
    [FromScene] public float OutsideDistance { get; init; } = 32;

    /// <summary>So near to the edge distances are exact to a part of a pixel.</summary>
    [FromScene] public float PostProcessDistance { get; init; } = 32;

    /// <summary>Comes behind the picture's name.</summary>
    [FromScene] public string PostFix { get; init; } = "Sdf.png";

    [FromScene] public string ImportFolder { get; init; } = "SdfSprites";

    [FromScene] public string ImportSearchPattern { get; init; } = "*.png";

    public RGBAImage Create(RGBAImage picture) => QuarnSdfGenerator.Generate(
        PreProcessors.Aggregate(picture, (image, step) => step.Process(image)), InsideDistance, OutsideDistance, PostProcessDistance);
}
