using Quarn.Core.Asyncs;

namespace MiniGames.Games.Hexagons;

/// <summary>The friend who flies from letter to letter.</summary>
public sealed class HexagonCharacterController : Component
{
    [FromScene] private SceneObject characterTransform;
    [FromScene] private float moveDuration = 2;
    [FromScene] private Animator animator;
    [FromScene] private string flyTrigger = "Fly";
    [FromScene] private string idleTrigger = "Idle";
    [FromScene] private Character _friend;
    private Tween? _flight;

    public void Move(Vector3 target)
    {
        _flight?.Kill();
        animator.Reset(idleTrigger);
        animator.Trigger(flyTrigger);
        _flight = Tween.Line()
            .Then(Tween.Move(characterTransform, target with { Z = characterTransform.Position.Z }, moveDuration).By(Ease.InOutSine))
            .Call(() => animator.Trigger(idleTrigger));
    }

    public void Cheer() => _friend.CheerAsync().Forget();

    public void Refuse() => _friend.RefuseAsync().Forget();
}
