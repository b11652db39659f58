using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.PointClick;
using Utils.PointersEvents;

namespace Zuraverov.Common.Characters;

/// <summary>Sends the friends' panel away as soon as the child does something else than carry a friend.</summary>
public sealed class MotionEntriesListener : Component
{
    [FromScene] private MotionsController _controller;
    [FromScene] private MotionListenerInteractions _interactions;
    [FromScene] private HeroPanelStates _panel;
    [FromScene] public DragEntryCategory characterCategory;
    [FromScene] public List<MotionEntryPointClick> clickExceptions = [];
    [FromScene] public bool listenPointClick = true;
    [FromScene] public bool listenCameraMotions = true;

    protected override void OnStarted()
    {
        _controller.onPointerEvent += (_, args) =>
        {
            if (listenCameraMotions && args.isHandled && args.listener is not MotionSystem)
                _panel.Close();
        };
        _interactions.onMotion += OnMotion;
    }

    private void OnMotion(MotionSystem sender, MotionSystemEventArgs args)
    {
        // One hand may rest with a toy while the other fetches a friend.
        if (args.pointerEvent.type == PointerEventType.Idle || args.motionContainer is not { } container || !listenPointClick && !container.isHandled)
            return;
        if (!container.isHandled && container.entry is MotionEntryPointClick click && (args.pointerEvent.type != PointerEventType.Finish || clickExceptions.Contains(click)))
            return;
        if (container.entry is not MotionEntryDragDropBase thing || !thing.HasCategory(characterCategory))
            _panel.Close();
    }
}
