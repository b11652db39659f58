using Quarn.Core.Asyncs;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping.Components;
using Zuraverov.Bathroom;

namespace Zuraverov.Common.Characters;

/// <summary>Beside the hands: a friend is glad of what it gets, and tastes at once what can be eaten. In a toy house nothing is ever eaten up.</summary>
public sealed class FriendMeal : SnappingReaction
{
    private Vector3 _rest;
    private bool _isEating;
    private CharacterAnimationAdapter _feelings;

    [FromScene] private Character _character;
    [FromScene] private SceneObject _snapEat;
    [FromScene] private Particles _fxEat;
    [FromScene] private Speaker _bite;
    [FromScene] private Particles _fxToothPaste;
    [FromScene] private Speaker _brush;

    /// <summary>From the hands to the mouth.</summary>
    [FromScene] private float _liftSeconds = 0.4f;
    [FromScene] private float _chewSeconds = 0.7f;

    protected override void OnCreated() => (_rest, _feelings) = (Object.LocalPosition, Object.FindUp<CharacterAnimationAdapter>()!);

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        // With full hands it gets nothing more.
        if (entry.snapping != _snapping)
            return;
        bool isToothpaste = entry.Object.Get<Toothpaste>() != null;
        if (!isToothpaste && entry.Object.Get<Food>() == null)
            _feelings.SetDefaultTrigger();
        else if (!_isEating)
            Object.Promise(EatAsync, isToothpaste ? _fxToothPaste : _fxEat, isToothpaste ? _brush : _bite);
    }

    private async Promise EatAsync(Particles effect, Speaker sound)
    {
        _isEating = true;
        _character.EatAsync().Forget();
        await MoveTo(_snapEat.LocalPosition);
        sound.Play();
        effect.Play();
        await Timeline.Delay(_chewSeconds);
        await MoveTo(_rest);
        _feelings.SetDefaultTrigger();
        _isEating = false;
    }

    private async Promise MoveTo(Vector3 place) => await Tween.Move(Object, place, _liftSeconds, local: true).By(Ease.Smooth);
}
