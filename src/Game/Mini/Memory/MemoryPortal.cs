using Quarn.Core.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Memory.Portal;

/// <summary>Cards come out of it, and found pairs go back into its light.</summary>
public sealed class MemoryPortal : Component
{
    [FromScene] private Particles idleFx;
    [FromScene] private Particles explosionFx;
    [FromScene] private Animator animator;
    [FromScene] private string noneTrigger = "None";
    [FromScene] private string idleTrigger = "Idle";
    [FromScene] private string equalCardsTrigger = "EqualCards";

    /// <summary>The portal's animation moves a found pair by these.</summary>
    [FromScene] private SceneObject cardTransform0;
    [FromScene] private SceneObject cardTransform1;
    [FromScene] private float waitTimeout = 1;
    [FromScene] private float moveTimeout = 0.3f;
    [FromScene] private float animationTimeout = 1;
    [FromScene] private AudioModel startPortalSfx;
    [FromScene] private AudioModel idlePortalSfx;
    [FromScene] private AudioModel explosionPortalSfx;
    [Inject] private ISoundController _soundController;
    private bool _playIdle;
    private SceneObject? _cardApply0, _cardApply1;

    public void PlayIdle(bool value)
    {
        if (_playIdle == value)
            return;
        _playIdle = value;
        animator.Trigger(value ? idleTrigger : noneTrigger);
        if (value)
        {
            _soundController.Play(startPortalSfx);
            _soundController.Play(idlePortalSfx);
            idleFx.Play();
        }
        else
        {
            _soundController.Stop(idlePortalSfx);
            idleFx.Stop();
        }
    }

    public void Explosion()
    {
        _soundController.Play(explosionPortalSfx);
        explosionFx.Play();
    }

    public async Promise PlayEqualFx(SceneObject card0, SceneObject card1)
    {
        if (card0.LocalPosition.X > card1.LocalPosition.X)
            (card0, card1) = (card1, card0);
        await Tween.Line().With(MoveToTarget(card0, cardTransform0)).With(MoveToTarget(card1, cardTransform1)).ToPromise();
        (_cardApply0, _cardApply1) = (card0, card1);
        PlayIdle(true);
        await Timeline.Delay(waitTimeout);
        animator.Trigger(equalCardsTrigger);
        await Timeline.Delay(animationTimeout);
        Explosion();
        (_cardApply0, _cardApply1) = (null, null);
        PlayIdle(false);
    }

    protected override void OnLateFrame()
    {
        CloneTransform(cardTransform0, _cardApply0);
        CloneTransform(cardTransform1, _cardApply1);
    }

    protected override void OnDestroyed()
    {
        if (_playIdle)
            _soundController.Stop(idlePortalSfx);
    }

    private Tween MoveToTarget(SceneObject card, SceneObject target) => Tween.Line()
        .With(Tween.Move(card, target.Position, moveTimeout))
        .With(Tween.Turn(card, target.Angles, moveTimeout))
        .With(Tween.Scale(card, target.LocalScale, moveTimeout));

    private static void CloneTransform(SceneObject source, SceneObject? target)
    {
        if (target == null)
            return;
        target.Position = source.Position;
        target.Rotation = source.Rotation;
        target.LocalScale = source.LocalScale;
    }
}
