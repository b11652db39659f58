using Quarn.Localization;

namespace CoreUtils.Stupid;

/// <summary>A row of pictures that goes round.</summary>
public class UIImagesRoll : Component
{
    [FromScene] public LocalizedObject[] previewSprites = [];
    [FromScene] public Picture[] images = [];

    public void ApplySprites()
    {
        for (int i = 0; i < Math.Min(images.Length, previewSprites.Length); i++)
            images[i].Sprite = previewSprites[i].GetLocalizedInstance<Sprite>();
    }

    public void RollNext() => Roll(-1);

    public void RollBack() => Roll(1);

    protected override void OnStarted() => ApplySprites();

    private void Roll(int first)
    {
        if (previewSprites.Length == 0)
            return;
        int cut = (first + previewSprites.Length) % previewSprites.Length;
        previewSprites = [.. previewSprites[cut..], .. previewSprites[..cut]];
        ApplySprites();
    }
}
