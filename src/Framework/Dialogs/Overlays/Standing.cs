namespace Quarn.Bootstrap.Dialogs;

/// <summary>Whether a dialog has stood for a moment. Taps beside it count only then: the second half of a double click must not close it.</summary>
public sealed class Standing(float seconds = 0.5f)
{
    private double _since = Clock.RealNow;

    public bool IsFirm => Clock.RealNow - _since >= seconds;

    /// <summary>It appears now.</summary>
    public void Begin() => _since = Clock.RealNow;
}
