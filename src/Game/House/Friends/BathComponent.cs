using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping.Components;
using Zuraverov.Common.Effects;

namespace Zuraverov.Common.Characters;

/// <summary>Beside the seat of a bath: whoever sits down is washed, and wet when leaving.</summary>
public sealed class BathComponent : SnappingReaction
{
    [FromScene] private Speaker? _splash;

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        // By code it comes in every step.
        if (!userEvent || entry.Object.Get<FoamActionChain>() is not { } foam)
            return;
        foam.ApplyAsync();
        if (_splash != null)
            _splash.Play();
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (userEvent && entry.Object.Get<WetFxController>() is { } wet)
            wet.Play();
    }
}
