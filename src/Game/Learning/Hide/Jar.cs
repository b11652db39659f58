using Quarn.Core.Asyncs;

namespace RodIroze.Games.Hide;

/// <summary>Where caught fireflies wait. In the end it flies to the middle of the screen and lets them go.</summary>
public sealed class Jar : Component
{
    [FromScene] private SceneObject _screenCentre;
    [FromScene] private SceneObject _fireflyJumpTarget;
    [FromScene] private List<SceneObject> _fireflyIdleTargets = [];
    [FromScene] private float _scaleMultiplier = 2;
    [FromScene] private string _catchTrigger = "Catch";
    [FromScene] private string _hideTrigger = "Hide";
    [FromScene] private string _shakeTrigger = "Shake";
    [FromScene] private Animator _animator;
    [Inject] private HideSequencesConfig _config;
    private int _taken;

    public SceneObject FireflyTarget => _fireflyJumpTarget;

    /// <summary>A place inside for the next one, so that all who were caught can be seen.</summary>
    public SceneObject TakeFireflyIdleTarget() => _fireflyIdleTargets[_taken++ % _fireflyIdleTargets.Count];

    public void Catch() => _animator.Trigger(_catchTrigger);

    public void Hide() => _animator.Trigger(_hideTrigger);

    public void Shake() => _animator.Trigger(_shakeTrigger);

    public void LaunchFinishSequence() => Object.Promise(FinishSequence);

    public async Promise FinishSequence()
    {
        Tween.Turn(Object, Vector3.Zero, _config.JarFlyTime).Forget();
        Tween.Scale(Object, Object.LocalScale * _scaleMultiplier, _config.JarFlyTime).Forget();
        await Tween.Move(Object, _screenCentre.Position, _config.JarFlyTime);
        Shake();
    }
}
