namespace Utils;

/// <summary>Switches how masks cut all pictures here and below.</summary>
public class PreviewMask : Component
{
    [FromScene] private MaskMode _maskInteraction;

    public void SetMaskInteraction()
    {
        foreach (var picture in Object.FindAll<Picture>(inactive: true))
            picture.Masked = _maskInteraction;
    }
}
