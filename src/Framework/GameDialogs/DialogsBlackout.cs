using Quarn.Core;

namespace Quarn.Dialogs;

/// <summary>Dims a scene while anyone holds a handle.</summary>
[Needs(typeof(BoolAnimator))]
public class DialogsBlackout : Component
{
    private readonly DisposeLocks _locks = new();

    public delegate void BlackoutVisibleEvent(BlackoutVisibleEvenArgs args);

    public event BlackoutVisibleEvent? VisibleChanged;

    public IDisposable Show() => _locks.Lock();

    protected override void OnCreated() => _locks.lockChanged += UpdateVisible;

    protected override void OnDestroyed() => _locks.lockChanged -= UpdateVisible;

    private void UpdateVisible()
    {
        Object.Get<BoolAnimator>()!.SetValue(_locks.isLocked);
        VisibleChanged?.Invoke(new BlackoutVisibleEvenArgs(_locks.isLocked));
    }
}

public readonly record struct BlackoutVisibleEvenArgs(bool IsVisible);
