using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.PhotoPuzzle;

/// <summary>The four strips of the picture.</summary>
public sealed class SlotsController : Component
{
    [FromScene] private PhotoSlotConfig _photoSlotConfig;
    [FromScene] private List<PhotoSlot> _photoSlots = [];
    /// <summary>Each strip slides at most so often when they are mixed up.</summary>
    [FromScene] private int _shuffleCount = 4;
    [FromScene] private Picture _print;
    [FromScene] private Animator _animator;
    [Inject] private PuzzleBug _bug;
    [Inject] private IEventBus _eventBus;
    private PhotoType _correct;

    private IReadOnlyList<Slot> Photos => _photoSlotConfig.Slots;

    /// <summary>Mixes the strips up before the child's eyes, and gives them free.</summary>
    /// <param name="farthest">So many swipes at most bring a strip to the right picture.</param>
    public async Promise Shuffle(PhotoType correct, int farthest)
    {
        _correct = correct;
        SetLocked(true);
        var slides = _photoSlots.Select((slot, i) => Mix(slot, left: i % 2 == 0, farthest)).ToList();
        foreach (var slide in slides)
            await slide;
        SetLocked(false);
    }

    public void Swipe(PhotoSlot slot, bool left)
    {
        _eventBus.Send(new StopTutorialEvent());
        Object.Promise(SwipeAndCheck, slot, left);
    }

    public void SetLocked(bool value) => _photoSlots.ForEach(slot => slot.IsLocked = value);

    /// <summary>The strips become one photo.</summary>
    public void CorrectAnswer(Sprite photo)
    {
        _print.Sprite = photo;
        _animator.Trigger("Correct");
    }

    /// <summary>A hand shows a strip that isn't right yet, and the shorter way.</summary>
    public DragDropTutorialEvent? Hint()
    {
        if (_photoSlots.Find(slot => slot.PhotoType != _correct) is not { } wrong)
            return null;
        int ahead = Wrap(IndexOf(_correct) - IndexOf(wrong.PhotoType));
        return new DragDropTutorialEvent(wrong.Object, wrong.TutorialTransform(left: ahead <= Photos.Count / 2));
    }

    // It ends at a wrong picture, so that there is something to do for every strip.
    private async Promise Mix(PhotoSlot slot, bool left, int farthest)
    {
        int slides = Dice.Int(1, _shuffleCount + 1), away = Dice.Int(1, farthest + 1) * (Dice.Int(0, 2) == 0 ? 1 : -1);
        int index = IndexOf(_correct) + away + (left ? -slides : slides);
        Show(slot, Wrap(index));
        for (int i = 0; i < slides; i++)
            await Slide(slot, left);
    }

    private async Promise SwipeAndCheck(PhotoSlot slot, bool left)
    {
        await Slide(slot, left);
        bool isRight = slot.PhotoType == _correct, isWhole = _photoSlots.TrueForAll(it => it.PhotoType == _correct);
        if (isRight && !isWhole)
        {
            slot.Right();
            _bug.Hop();
        }
        _eventBus.Send(new PhotoPuzzleBusEvent(isWhole));
    }

    private Promise Slide(PhotoSlot slot, bool left)
    {
        var photo = Photos[Wrap(IndexOf(slot.PhotoType) + (left ? 1 : -1))];
        return slot.DoSwipe(left, photo.Sprites[_photoSlots.IndexOf(slot)], photo.Type);
    }

    private void Show(PhotoSlot slot, int index) => slot.SetPhoto(Photos[index].Sprites[_photoSlots.IndexOf(slot)], Photos[index].Type);

    private int IndexOf(PhotoType type) => Photos.TakeWhile(photo => photo.Type != type).Count();

    // After the last picture comes the first one again.
    private int Wrap(int index) => (index % Photos.Count + Photos.Count) % Photos.Count;
}
