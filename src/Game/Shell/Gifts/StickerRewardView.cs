using Quarn.Controls.Layout;

namespace GamesStartScene.Reward;

/// <summary>A card with a sticker inside.</summary>
public sealed class StickerRewardView : Component
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private StickerRewardAnimator _rewardAnimator;
    [FromScene] private LayoutRectPointerEvents _pointerEvents;
    [FromScene] private SceneObject _view;
    /// <summary>Closed cards lean to the side; what was in one is shown upright.</summary>
    [FromScene] private SceneObject _stand;
    [FromScene] private float _punchPower = 0.15f;
    [FromScene] private float _punchTime = 0.5f;
    [FromScene] private int _punchVibrato = 3;

    // Where the card shows what was in it, in pixels beside the middle of the screen.
    [FromScene] private Vector3 _openPosition = new(0, 130, 0);
    [FromScene] private float _openTime = 0.5f;

    public event Action<StickerRewardView>? Click;

    public void Open()
    {
        var card = _pointerEvents.LayoutRect;
        Tween.Vector(() => card.AlignPosition, place => card.AlignPosition = place, _openPosition, _openTime);
        Tween.Turn(_stand, Vector3.Zero, _openTime);
        _rewardAnimator.Open();
    }

    public void Hide() => _rewardAnimator.Hide();

    public void Close() => _rewardAnimator.Close();

    public void SetSprite(Sprite? sprite) => _spriteRenderer.Sprite = sprite;

    /// <summary>Swells, as if it wanted to be taken.</summary>
    public void Punch() => Tween.Punch(_view, Pose.Scale, new Vector3(_punchPower), _punchTime, _punchVibrato);

    protected override void OnCreated() => _pointerEvents.Click += _ => Click?.Invoke(this);
}
