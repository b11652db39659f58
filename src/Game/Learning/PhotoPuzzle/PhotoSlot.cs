using Metagame.Audio;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.PhotoPuzzle;

/// <summary>One strip of the picture. A swipe slides in the strip of the next picture or of the one before.</summary>
public sealed class PhotoSlot : Component, IPressable, IClickable, IDraggable
{
    [FromScene] private Picture _photoPart;
    /// <summary>Waits beside the window.</summary>
    [FromScene] private Picture _nextPart;
    [FromScene] private float _width = 7.43f;
    [FromScene] private float _animationTime = 0.15f;
    [FromScene] private float _checkDelay = 0.05f;
    /// <summary>So far a finger goes before it is a swipe, in pixels.</summary>
    [FromScene] private float _dragDelta = 3;
    [FromScene] private Animator _animator;
    [FromScene] private SceneObject _leftTutorialTransform;
    [FromScene] private SceneObject _rightTutorialTransform;
    [Inject] private SlotsController _slotsController;
    [Inject] private AudioPhotoFxService _audioService;
    [Inject] private IEventBus _eventBus;
    /// <summary>The fingers that have had their slide.</summary>
    private List<Pointer> _swiped = [];
    private bool _isSliding;

    public PhotoType PhotoType { get; private set; }

    /// <summary>Doesn't answer the child.</summary>
    public bool IsLocked { get; set; }

    public SceneObject GetTutorialTransform(bool left) => left ? _leftTutorialTransform : _rightTutorialTransform;

    public void SetPhoto(Sprite sprite, PhotoType type)
    {
        _photoPart.Sprite = sprite;
        PhotoType = type;
    }

    public void OnPointerDown(Pointer pointer) => _swiped.Remove(pointer);

    /// <summary>"I can be moved!"</summary>
    public void OnPointerClick(Pointer pointer)
    {
        if (IsLocked || _swiped.Contains(pointer))
            return;
        _animator.Trigger("Nudge");
        _eventBus.Send(default(PhotoTapBusEvent));
    }

    public void OnDrag(Pointer pointer)
    {
        float way = pointer.Position.X - pointer.Start.X;
        // One slide a swipe, however long it is. Who swipes again while it slides is heard as soon as it lies.
        if (IsLocked || _isSliding || _swiped.Contains(pointer) || MathF.Abs(way) <= _dragDelta)
            return;
        // Two fingers side by side are one swipe.
        _swiped = [.. Pointers.Down];
        _slotsController.Swipe(this, left: way < 0);
    }

    public async Promise DoSwipe(bool left, Sprite sprite, PhotoType type)
    {
        _isSliding = true;
        _audioService.PlaySwipeSound();
        var beside = new Vector3(left ? _width : -_width, 0, 0);
        (_photoPart, _nextPart) = (_nextPart, _photoPart);
        SetPhoto(sprite, type);
        _photoPart.Object.LocalPosition = beside;
        Cut(MaskMode.Inside);
        await Tween.Line()
            .With(Tween.Move(_photoPart.Object, Vector3.Zero, _animationTime, local: true))
            .With(Tween.Move(_nextPart.Object, -beside, _animationTime, local: true));
        Cut(MaskMode.None);
        await Timeline.Delay(_checkDelay);
        _isSliding = false;
    }

    public void Right() => _animator.Trigger("Right");

    // Masks cost much, and what lies still fits its window anyway.
    private void Cut(MaskMode mode)
    {
        _photoPart.Masked = _nextPart.Masked = mode;
        _photoPart.Object.Active = true;
        _nextPart.Object.Active = mode != MaskMode.None;
    }
}
