namespace Engine;

/// <summary>A way of its own from 0 to 1.</summary>
internal sealed class Motion : Tween
{
    private readonly Action<Motion>? _begin;
    private readonly Action<Motion, float> _show;

    public Motion(object? target, float seconds, Ease run, Action<Motion>? begin, Action<Motion, float> show) : base(target, seconds)
    {
        (_begin, _show) = (begin, show);
        Run = run;
    }

    public Motion(object? target, float seconds, Ease run, Action<Motion>? begin, Action<float> show)
        : this(target, seconds, run, begin, (_, t) => show(t)) { }

    public new bool IsRelative => base.IsRelative;

    private protected override void Begin() => _begin?.Invoke(this);

    private protected override void Show(float seconds) => _show(this, Run.At(Length > 0 ? seconds / Length : 1));
}
