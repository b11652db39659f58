namespace RodIroze.Games.Hide;

/// <summary>A bush to hide behind.</summary>
public sealed class Cloud : Component
{
    [FromScene] private SceneObject _hidePoint;
    [FromScene] private SceneObject _showPoint;
    [FromScene] private Animator _animator;

    public Vector3 HidePoint => _hidePoint.Position;

    public Vector3 ShowPoint => _showPoint.Position;

    // Neighbours don't move in step.
    protected override void OnStarted() => _animator.Play(_animator.State().Name, at: Dice.Float(0, 1));
}
