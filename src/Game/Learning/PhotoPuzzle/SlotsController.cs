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
    /// <summary>What the strips can show in this round, in the order of the swipes.</summary>
    private List<Slot> _photos = [];

    /// <summary>Fills the strips, so that there is something to see from the first moment on.</summary>
    /// <param name="count">From so many pictures, neighbours in their order. The more, the harder.</param>
    public void Deal(PhotoType correct, int count)
    {
        _correct = correct;
        var all = _photoSlotConfig.Slots;
        int first = all.TakeWhile(photo => photo.Type != correct).Count() - Dice.Int(0, count) + all.Count;
        _photos = [.. Enumerable.Range(first, count).Select(i => all[i % all.Count])];
        foreach (var slot in _photoSlots)
            Show(slot, Dice.Int(0, count));
        SetLocked(true);
    }

    /// <summary>Mixes the strips up before the child's eyes, and gives them free.</summary>
    public async Promise Shuffle()
    {
        var slides = _photoSlots.Select((slot, i) => Mix(slot, left: i % 2 == 0)).ToList();
        foreach (var slide in slides)
            await slide;
        SetLocked(false);
    }

    public void Swipe(PhotoSlot slot, bool left)
    {
        _eventBus.Send(new StopTutorialEvent());
        // On the strip itself: another one may be sliding.
        slot.Object.Promise(SwipeAndCheck, slot, left);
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
        return new DragDropTutorialEvent(wrong.Object, wrong.GetTutorialTransform(left: ahead <= _photos.Count / 2));
    }

    // It ends at a wrong picture, so that there is something to do for every strip.
    private async Promise Mix(PhotoSlot slot, bool left)
    {
        int slides = Dice.Int(1, _shuffleCount);
        if (Wrap(IndexOf(slot.PhotoType) + (left ? slides : -slides)) == IndexOf(_correct))
            slides++;
        for (int i = 0; i < slides; i++)
            await Slide(slot, left);
    }

    private async Promise SwipeAndCheck(PhotoSlot slot, bool left)
    {
        await Slide(slot, left);
        // Another strip may have made the picture whole meanwhile.
        if (slot.IsLocked)
            return;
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
        var photo = _photos[Wrap(IndexOf(slot.PhotoType) + (left ? 1 : -1))];
        return slot.DoSwipe(left, photo.Sprites[_photoSlots.IndexOf(slot)], photo.Type);
    }

    private void Show(PhotoSlot slot, int index) => slot.SetPhoto(_photos[index].Sprites[_photoSlots.IndexOf(slot)], _photos[index].Type);

    private int IndexOf(PhotoType type) => _photos.TakeWhile(photo => photo.Type != type).Count();

    // After the last picture comes the first one again.
    private int Wrap(int index) => (index % _photos.Count + _photos.Count) % _photos.Count;
}
