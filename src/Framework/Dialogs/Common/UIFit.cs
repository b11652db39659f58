namespace Quarn.Bootstrap.Utils;

/// <summary>Keeps its frame a little larger than another one, as a panel round what it holds.</summary>
[Needs(typeof(Frame))]
public sealed class UIFit : Component
{
    [FromScene] private Frame _fit;
    [FromScene] private Vector2 _overSize = new(64, 64);

    protected override void OnLateFrame() => Object.Get<Frame>()!.Size = _fit.Size + _overSize;
}
