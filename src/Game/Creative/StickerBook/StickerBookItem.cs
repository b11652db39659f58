using Quarn.Controls;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.StickerBook;

/// <summary>The place of one sticker: its dark outline, until the child pastes it.</summary>
[Needs(typeof(Animator), typeof(LayoutRectPointerEvents), typeof(Control))]
public sealed class StickerBookItem : Component
{
    [FromScene] private Picture _sprite;
    [FromScene] private Picture _blackSide;
    [FromScene] private Particles _particleSystem;

    /// <summary>The pasting switches it on when the whole sticker is to be seen.</summary>
    [FromScene] private EventTrigger _eventTrigger;
    [FromScene] private string _blinkAnimation = "blink";
    [FromScene] private string _idleInactiveAnimation = "idleInactive";
    [FromScene] private string _createAnimation = "create";
    [FromScene] private string _idleActiveAnimation = "idleActive";
    [FromScene] private string _tapAnimation = "tap";
    [FromScene] private float _showCreateTimeout = 0.2f;
    [FromScene] private float _waitAfterClickTimeout = 2;
    [FromScene] private string _id = "";
    [Inject] private StickerBookFx _fx;

    public event Action<StickerBookItem>? Click;

    /// <summary>That of its sticker.</summary>
    public string Id => _id == "" ? Object.Name : _id;

    /// <summary>The sticker is pasted.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Its place along the book.</summary>
    public float AlignX => Object.Get<LayoutRect>()!.AlignPosition.X;

    private Animator Animator => Object.Get<Animator>()!;

    public void SetActive(bool active)
    {
        IsActive = active;
        Animator.Trigger(active ? _idleActiveAnimation : _idleInactiveAnimation);
    }

    /// <summary>Shows where the sticker in the child's hand belongs.</summary>
    public void ShowBlink(bool value) => Animator.Trigger(value ? _blinkAnimation : _idleInactiveAnimation);

    public void ShowCreate()
    {
        IsActive = true;
        Object.Promise(ShowCreateAsync);
    }

    public void Hop() => Animator.Trigger(_tapAnimation);

    protected override void OnCreated()
    {
        // What sticks to the paper throws no shadow.
        _sprite.Sprite = _blackSide.Sprite = Assets.Get<Sprite>(StickerPreview.Address(Id) + "?shadow=0");
        _eventTrigger.enable += () => _sprite.Masked = MaskMode.None;
        Object.Get<LayoutRectPointerEvents>()!.Click += _ => OnPointerClick();
    }

    private async Promise ShowCreateAsync()
    {
        _fx.PlaceSticker();
        _sprite.Masked = MaskMode.Inside;
        Animator.Trigger(_createAnimation);
        _particleSystem.Play();
        await Timeline.Delay(_showCreateTimeout);
        _fx.SayName(Id);
    }

    private void OnPointerClick()
    {
        Click?.Invoke(this);
        Hop();
        if (IsActive)
            _fx.SayName(Id);
        Object.Promise(RestAsync);
    }

    private async Promise RestAsync()
    {
        var control = Object.Get<Control>()!;
        control.Interactive = false;
        await Timeline.Delay(_waitAfterClickTimeout);
        control.Interactive = true;
    }
}
