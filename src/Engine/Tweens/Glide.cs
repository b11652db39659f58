/*
 * Begin takes the start from the getter, and Show blends from there to the target and hands the
 * result to the setter.
 */
namespace Engine;

/// <summary>Up to four numbers on their way to others.</summary>
internal sealed class Glide(object? target, Func<Vector4> get, Action<Vector4> set, Vector4 to, float seconds) : Tween(target, seconds)
{
    private Vector4 _from;

    private protected override void Begin() => _from = get();

    private protected override void Show(float seconds)
    {
        // A length of zero counts as finished instead of dividing by zero.
        var value = Vector4.Lerp(_from, to, Run.At(Length > 0 ? seconds / Length : 1));
        set(IsWhole ? Vector4.Round(value) : value);
    }
}
