using Utils.Motions.Core.DragDrop;
using Velko.SoundSystem;

namespace Utils.Motions.Components;

/// <summary>Taken, carried, let go.</summary>
public class MotionSoundDragDrop : MotionSoundComponent
{
    [FromScene] public AudioModel? dragStart, dragMove, dragFinish;

    public void Bind(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) =>
        {
            PlaySound(dragStart);
            PlaySound(dragMove);
        };
        entry.onFinish += (_, _) =>
        {
            PlaySound(dragFinish);
            StopSound(dragMove);
        };
        StopWith(entry, dragMove);
    }
}
