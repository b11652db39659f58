namespace CreativeGames.Games.Postcard;

/// <summary>An effect. In the hand it is a picture; on the card only its sparks are seen.</summary>
public sealed class PostcardParticlesItem : PostcardItemBase
{
    [FromScene] private Particles _particle;

    public override void Init(PostcardItemSet settings)
    {
        base.Init(settings);
        _particle.Sprite = settings.Grain;
    }

    public override void SetOnCard(bool isOnCard)
    {
        Picture.Enabled = !isOnCard;
        _particle.Masked = isOnCard ? MaskMode.Inside : MaskMode.None;
        if (isOnCard)
            _particle.Play();
        else
            _particle.Stop();
    }
}
