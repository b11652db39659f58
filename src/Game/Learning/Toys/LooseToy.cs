namespace RodIroze.Games.MixMixBox;

/// <summary>A toy to drag. While the child holds it, no other one can be taken.</summary>
public abstract class LooseToy : LooseThing
{
    [FromScene] private Particles _particles;
    [FromScene] private Speaker _speaker;
    [FromScene] private SceneObject _tutorialTransform;
    [Inject] private ToyHand _hand;

    /// <summary>Where the helping hand takes hold of it.</summary>
    public SceneObject TutorialTransform => _tutorialTransform;

    protected override bool IsFree => base.IsFree && !_hand.IsClosed && _hand.Toy is not { IsDragged: true };

    public void Bounce() => Animator.Trigger("Bounce");

    public void Show() => Animator.Trigger("Show");

    /// <summary>"Not there": a friendly wiggle.</summary>
    public void Wrong() => Animator.Trigger("Wrong");

    public void LaunchParticles() => _particles.Play();

    /// <summary>It stays where it is, for good.</summary>
    public void Fix()
    {
        SetTouchable(false);
        Animator.Set("Fixed", true);
    }

    protected override void OnTouched() => _speaker.Play();

    protected override void OnTouchedInVain()
    {
        _speaker.Play();
        Bounce();
    }

    protected override void OnTaken() => _hand.Toy = this;
}
