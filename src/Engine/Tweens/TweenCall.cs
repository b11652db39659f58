namespace Engine;

/// <summary>A moment in a line at which something is done.</summary>
internal sealed class TweenCall(Action action) : Tween(null, 0)
{
    internal override void Rewind() => Revive();

    private protected override void Begin() { }

    private protected override void Show(float seconds) => action();
}
