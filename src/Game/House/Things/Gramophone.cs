using Metagame.Music;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.DragDrop.Snapping.Components;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Guestroom;

/// <summary>Beside the place for a record: the whole house hears what a child puts there. A tap on the gramophone stops it, or plays it again.</summary>
public sealed class Gramophone : SnappingReaction
{
    private Record? _currentRecord;

    [FromScene] public string defaultRecord = "toys";
    [FromScene] public MotionEntryPointClick pointClick;
    [FromScene] public Particles notes;
    [Inject] private MusicService _musicService;

    protected override void OnStarted() => pointClick.onClick += (_, _) =>
    {
        if (_currentRecord != null)
            Stop();
        else if (_snapping is DragSnappingPoint { snapEntry: { } entry })
            Play(entry);
    };

    // What lies there when the house opens is silent until somebody wants it.
    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (userEvent)
            Play(entry);
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent) => Stop();

    private void Play(MotionEntryDragDropBase entry)
    {
        if (!entry.isMotionAllowed || entry.Object.Get<Record>() is not { } record || record == _currentRecord)
            return;
        _currentRecord = record;
        _musicService.Play(record.music);
        notes.Play();
    }

    private void Stop()
    {
        if (_currentRecord == null)
            return;
        _currentRecord = null;
        _musicService.Play(defaultRecord);
        notes.Stop();
    }
}
