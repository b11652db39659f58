/*
 * Leaves the drawing to two callbacks: Begin calls the optional first one, Show gives the second
 * the eased share of the time, 1 when Length is zero.
 */
namespace Engine;

/// <summary>A way of its own from 0 to 1.</summary>
internal sealed class Motion : Tween
{
    private readonly Action? _begin;
    private readonly Action<float> _show;

    public Motion(object? target, float seconds, Ease run, Action? begin, Action<float> show) : base(target, seconds)
    {
        (_begin, _show) = (begin, show);
        Run = run;
    }

    private protected override void Begin() => _begin?.Invoke();

    private protected override void Show(float seconds) => _show(Run.At(Length > 0 ? seconds / Length : 1));
}
