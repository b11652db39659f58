namespace Zuraverov.UI.RewardMap;

/// <summary>A repeated picture flows on and on: it moves by one of its repetitions and begins anew.</summary>
public sealed class RewardLineMaterialAnimator : Component
{
    [FromScene] private Picture _picture;

    /// <summary>Repetitions a second.</summary>
    [FromScene] private float _scrollSpeed = 0.5f;
    [FromScene] private bool _horizontal;
    [FromScene] private bool _vertical;
    private Vector3 _start;

    protected override void OnCreated() => _start = Object.LocalPosition;

    protected override void OnFrame()
    {
        float share = (float)(Clock.RealNow * _scrollSpeed % 1);
        var size = _picture.Sprite!.Size * share;
        Object.LocalPosition = _start + new Vector3(_horizontal ? size.X : 0, _vertical ? size.Y : 0, 0);
    }
}
