using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.PointClick;
using Velko.SoundSystem;

namespace Utils.Motions.Components;

/// <summary>Gives things and places their own sounds, or the scene's.</summary>
public class MotionSoundsBinder(
    ISoundController? soundController, MotionSoundDragDrop? defaultDragDrop, MotionSoundPointClick? defaultPointClick, MotionSoundSnapping? defaultSnapping)
{
    public void Bind(MotionEntry? entry)
    {
        if (entry is MotionEntryDragDropBase dragDrop)
            Bind(dragDrop);
        else if (entry is MotionEntryPointClick click)
            Bind(click);
    }

    public void Bind(MotionEntryDragDropBase entry)
    {
        entry.sounds ??= defaultDragDrop;
        entry.sounds?.Inject(soundController);
        entry.sounds?.Bind(entry);
    }

    public void Bind(MotionEntryPointClick entry)
    {
        entry.sounds ??= defaultPointClick;
        entry.sounds?.Inject(soundController);
        entry.sounds?.Bind(entry);
    }

    public void Bind(DragSnappingBase snapping)
    {
        snapping.sounds ??= defaultSnapping;
        snapping.sounds?.Inject(soundController);
        snapping.sounds?.Bind(snapping);
    }
}
