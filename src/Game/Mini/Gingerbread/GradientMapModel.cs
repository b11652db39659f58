namespace MiniGames.Games.Gingerbread;

/// <summary>A glaze: what becomes of the white, grey and black of its picture.</summary>
public sealed class GradientMapModel : Asset
{
    [FromScene] public Color white, gray, black;
    [FromScene] public float midPoint = 0.5f;

    /// <summary>Of what is piped on it. White can't be seen on white.</summary>
    [FromScene] public Color icing = Color.White;

    public void ApplyToMaterial(Material material, GradientMapMaterialMapping mapping)
    {
        material.Set(mapping.white, white);
        material.Set(mapping.gray, gray);
        material.Set(mapping.black, black);
        material.Set("_Icing", icing);
        if (mapping.useMidPoint)
            material.Set(mapping.midPoint, midPoint);
    }
}
