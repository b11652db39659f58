namespace MiniGames.Games.Gingerbread;

/// <summary>Shows a glaze where it is chosen.</summary>
public sealed class UIGradientImage : Component
{
    [FromScene] public Picture image;
    [FromScene] public GradientMapMaterialMapping materialMapping;

    public void SetGradient(GradientMapModel model)
    {
        var material = image.Material.Copy();
        model.ApplyToMaterial(material, materialMapping);
        image.Material = material;
    }
}
