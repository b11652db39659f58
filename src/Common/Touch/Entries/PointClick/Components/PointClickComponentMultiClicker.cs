/*
 * Counts clicks and at each one fires the trigger and action of that index, then raises
 * onMultiClick. Each click restarts a timer that sets the counter back to 0, so a row goes on only
 * while the pauses stay under clickTimeout. The length of clickTriggers decides where the row
 * ends; clickActions may be shorter or have gaps.
 */
using CoreUtils.Core;
using Utils.PointersEvents;
using Utils.Timeline;

namespace Utils.Motions.Core.PointClick.Components;

public delegate void MotionEntryMultiClickEvent(PointClickComponentMultiClicker sender, MotionEntryMultiClickEventArgs e);

/// <summary>Filled anew for each event.</summary>
public class MotionEntryMultiClickEventArgs
{
    public int clickIndex;
}

/// <summary>Quick clicks do one thing after the other; after a pause it begins again.</summary>
public class PointClickComponentMultiClicker : PointClickReaction
{
    /// <summary>
    /// One instance is reused, so a listener that needs clickIndex later must copy it.
    /// </summary>
    private readonly MotionEntryMultiClickEventArgs _entryMultiClickEventArgs = new();
    private int _clickCounter;
    private ActionToken? _resetToken;

    [FromScene] public Animator animator;
    [FromScene] public string[] clickTriggers = [];
    [FromScene] public string downTrigger = "";

    /// <summary>Seconds.</summary>
    [FromScene] public float clickTimeout = 1;

    /// <summary>After the last one it can't be touched any more.</summary>
    [FromScene] public bool deactivateOnLastClick;
    [FromScene] public ApplyAction?[] clickActions = [];

    public event MotionEntryMultiClickEvent? onMultiClick;

    public override void Init() => _entry.onStart += (_, _) =>
    {
        if (downTrigger.Length > 0)
            animator.Trigger(downTrigger);
    };

    protected override void OnClick(PointerEvent e)
    {
        // Otherwise the timer of the click before could reset the counter in the middle of a row.
        _resetToken?.Cancel();
        int index = _clickCounter;
        if (index < clickTriggers.Length)
            animator.Trigger(clickTriggers[index]);
        // The pattern tests the bare reference; the second test goes through the type's own !=
        // operator, if it defines one.
        if (index < clickActions.Length && clickActions[index] is { } action && action != null)
            action.Apply();
        _entryMultiClickEventArgs.clickIndex = index;
        onMultiClick?.Invoke(this, _entryMultiClickEventArgs);
        _clickCounter = index + 1;
        _resetToken = ActionsTimeline.Post(clickTimeout, () => _clickCounter = 0);
        // With three triggers the clicks have indexes 0, 1 and 2; after the third the counter is
        // 3, equal to the length, and the row ends. With no triggers it never matches, so the
        // index climbs until the timer resets it.
        if (_clickCounter != clickTriggers.Length)
            return;
        if (deactivateOnLastClick)
            _entry.motionLocks.Add(this);
        _clickCounter = 0;
    }
}
