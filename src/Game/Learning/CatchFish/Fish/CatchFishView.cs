namespace RodIroze.Games.CatchFish;

/// <summary>How a fish looks.</summary>
public sealed class CatchFishView : Component
{
    /// <summary>Of a fish without text: its colour.</summary>
    [FromScene] private string _id;
    [FromScene] private CatchFishViewType _fishViewType;
    [FromScene] private Text? _text;
    [FromScene] private CatchFishAnimator _fishAnimator;

    public string Id => _id;

    public CatchFishViewType FishViewType => _fishViewType;

    public CatchFishAnimator FishAnimator => _fishAnimator;

    public string GetColor() => _fishViewType == CatchFishViewType.None ? _id : "";

    public void SetText(string text)
    {
        if (_text != null)
            _text.Value = text;
    }
}
