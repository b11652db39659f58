using Quarn.Core;

namespace Quarn.Dialogs;

/// <summary>Says something; every button ends it.</summary>
public class MessageDialog : DialogBehaviour<VoidType, VoidType>
{
    [FromScene] private Button? _ok;
    [FromScene] private Button? _cancel;

    protected override void OnCreated()
    {
        if (_ok != null)
            _ok.Click += () => Complete(default);
        if (_cancel != null)
            _cancel.Click += () => Complete(default);
    }
}

/// <summary>The same with something to fill it with.</summary>
public abstract class MessageDialog<T> : DialogBehaviour<VoidType, T>
{
    [FromScene] private Button _ok;

    protected override void OnCreated() => _ok.Click += () => Complete(default);
}
