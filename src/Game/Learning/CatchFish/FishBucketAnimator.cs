namespace RodIroze.Games.CatchFish;

public sealed class FishBucketAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _catchState = "Catch";
    [FromScene] private string _throwState = "Throw";
    [FromScene] private string _hideState = "Hide";

    public void Catch() => _animator.Play(_catchState);

    public void Throw() => _animator.Play(_throwState);

    public void Hide() => _animator.Play(_hideState);
}
