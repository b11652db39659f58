using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Zuraverov.Config;

namespace Zuraverov.UI.RewardMap;

/// <summary>One lantern of the lane: dark with a shadow in it, lit with a gift to take, or lit and ticked off.</summary>
public sealed class RewardMapItemController : Component
{
    private const float Unit = 70;

    [FromScene] private LayoutRect _rect;
    [FromScene] public LayoutRectPointerEvents pointerEvents;
    [FromScene] private Animator _animator;
    [FromScene] private SceneObject _head;
    [FromScene] private SceneObject[] _lit = [];
    [FromScene] private SceneObject[] _dark = [];
    [FromScene] private Picture[] _poles = [];
    [FromScene] private SceneObject _light;
    [FromScene] private Particles _glimmer;
    [FromScene] private Picture _thing;
    [FromScene] private SceneObject _okRoot;
    [FromScene] public SceneObject buttonRoot;
    [FromScene] private Text _numberText;
    [FromScene] private Material _shadow;
    [FromScene] private Color _shadowColor = Color.White;
    [FromScene] private float _thingSize = 2.05f;

    /// <summary>Sparks a second: around a gift in the house, and around one that can be taken.</summary>
    [FromScene] private float _okSparks = 1.5f, _takeSparks = 7;

    /// <summary>The map has come into view by then.</summary>
    [FromScene] private float _lightDelay = 0.25f;
    [FromScene] private float _lightSeconds = 0.6f;

    /// <summary>The child wants it in its house.</summary>
    public event Action<RewardMapItemController>? onTakeClick;

    /// <summary>It isn't won yet, or is in the house already.</summary>
    public event Action<RewardMapItemController>? onInactiveImageClick;

    public ZuraVerovRewardGroup zuraVerovRewardGroup { get; private set; }

    public bool CanTake { get; private set; }

    public bool IsOk { get; private set; }

    /// <summary>In the middle of the lantern.</summary>
    public Vector3 PicturePosition => _head.Position;

    public float X => _rect.AlignPosition.X;

    /// <param name="x">Along the lane, and the height of the lantern above it, in pixels of the layout.</param>
    public void Init(ZuraVerovRewardGroup group, int positionNumber, float x, float high)
    {
        zuraVerovRewardGroup = group;
        _numberText.Value = $"{positionNumber}";
        _rect.AlignPosition = _rect.AlignPosition with { X = x };
        _head.LocalPosition = new Vector3(0, high / Unit, 0);
        foreach (var pole in _poles)
            pole.Size = new Vector2(pole.Sprite!.Size.X, high / Unit);
        _thing.ShowIn(group.preview, _thingSize);
        pointerEvents.Click += _ => (CanTake ? onTakeClick : onInactiveImageClick)?.Invoke(this);
    }

    public void UpdateState(bool isOk, bool canTake)
    {
        (IsOk, CanTake) = (isOk, canTake && !isOk);
        _okRoot.Active = isOk;
        buttonRoot.Active = CanTake;
        _glimmer.Rate = CanTake ? _takeSparks : _okSparks;
        _light.Active = false;
        ShowLit(isOk || canTake);
    }

    /// <summary>Light runs up the pole and bursts in the lantern.</summary>
    public void NewReward() => Object.Promise(LightUpAsync);

    public void StartTakePulseAnim() => _animator.Trigger("TakePulse");

    public void Refuse() => _animator.Trigger("Refuse");

    private async Promise LightUpAsync()
    {
        ShowLit(false);
        _light.Active = true;
        _light.LocalPosition = Vector3.Zero;
        await Tween.Move(_light, _head.LocalPosition, _lightSeconds, local: true).By(Ease.InOutSine).After(_lightDelay).Unscaled();
        _light.Active = false;
        ShowLit(true);
        _animator.Trigger("NewReward");
    }

    private void ShowLit(bool isWon)
    {
        foreach (var it in _lit)
            it.Active = isWon;
        foreach (var it in _dark)
            it.Active = !isWon;
        _thing.Materials = isWon ? [] : [_shadow];
        _thing.Color = isWon ? Color.White : _shadowColor;
        _numberText.Color = isWon ? Color.White : Color.Parse("#4A41A0");
    }
}
