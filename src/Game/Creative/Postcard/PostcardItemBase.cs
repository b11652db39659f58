namespace CreativeGames.Games.Postcard;

/// <summary>How a thing looks on a card, and in the hand.</summary>
public abstract class PostcardItemBase : Component
{
    private const float FadeSeconds = 0.3f;
    [FromScene] private Picture _picture;

    protected Picture Picture => _picture;

    public virtual void Init(PostcardItemSet settings) => _picture.Sprite = settings.Icon;

    /// <summary>On a card nothing is seen beyond the card's edge.</summary>
    public virtual void SetOnCard(bool isOnCard) => _picture.Masked = isOnCard ? MaskMode.Inside : MaskMode.None;

    /// <summary>It missed the card.</summary>
    public virtual void FadeOut()
    {
        Tween.Fade(_picture, 0, FadeSeconds);
        Tween.Scale(Object, Object.LocalScale * 0.5f, FadeSeconds).Completed += Object.Destroy;
    }
}
