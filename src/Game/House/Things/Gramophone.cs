using Metagame.Music;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping.Components;

namespace Zuraverov.Guestroom;

/// <summary>Beside the place for a record: the whole house hears what lies there, and its own music when there is none.</summary>
public sealed class Gramophone : SnappingReaction
{
    private Record? _currentRecord;

    [FromScene] public string defaultRecord = "toys";
    [FromScene] public Particles notes;
    [Inject] private MusicService _musicService;

    // It comes in each step while a record lies there. One that isn't won yet is silent.
    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!entry.isMotionAllowed || entry.Object.Get<Record>() is not { } record)
            return;
        // The house begins its own music after the record is there.
        if (record == _currentRecord && _musicService.CurrentTrack != defaultRecord)
            return;
        _currentRecord = record;
        _musicService.Play(record.music);
        notes.Play();
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (_currentRecord == null)
            return;
        _currentRecord = null;
        _musicService.Play(defaultRecord);
        notes.Stop();
    }
}
