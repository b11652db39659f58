namespace Velko.Transition;

/// <summary>A cover. A new begin or finish stops the one under way where it stands.</summary>
public abstract class TransitionAnimation : Component
{
    [FromScene] private TransitionType _type;
    private Tween? _tween;

    public TransitionType type => _type;

    public Tween Begin()
    {
        _tween?.Kill();
        return _tween = DoBeginAnimation();
    }

    public Tween Finish()
    {
        _tween?.Kill();
        return _tween = DoFinishAnimation();
    }

    public void BeginInstantly()
    {
        Stop();
        DoBeginInstantly();
    }

    public void FinishInstantly()
    {
        Stop();
        DoFinishInstantly();
    }

    protected abstract Tween DoBeginAnimation();

    protected abstract void DoBeginInstantly();

    protected abstract Tween DoFinishAnimation();

    protected abstract void DoFinishInstantly();

    private void Stop()
    {
        _tween?.Kill();
        _tween = null;
    }
}
