/*
 * Applies one configured action on each click; through InvokeListener other code can apply it
 * without a click.
 */
using CoreUtils.Core;
using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

public class PointClickComponentClickListener : PointClickReaction
{
    [FromScene] public ApplyAction applyListener;

    public void InvokeListener() => applyListener.Apply();

    protected override void OnClick(PointerEvent e) => InvokeListener();
}
