namespace Localization;

/// <summary>Shows letters of the alphabet that the child learns. The picture beside it is the Russian one.</summary>
public sealed class PictureByLanguage : Component
{
    [FromScene] private Picture _picture;
    [FromScene] private Sprite _english;
    private Sprite? _russian;

    protected override void OnCreated()
    {
        _russian = _picture.Sprite;
        Terms.Changed += Refresh;
        Refresh();
    }

    protected override void OnDestroyed() => Terms.Changed -= Refresh;

    private void Refresh() => _picture.Sprite = Terms.Code == "en" ? _english : _russian;
}
