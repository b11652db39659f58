using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Sets a parameter of an animator. Until somebody allows it again there is no further click.</summary>
public class PointClickComponentAnimationBool : PointClickReaction
{
    [FromScene] public Animator animatorComponent;
    [FromScene] public string clickAnimKey = "";
    [FromScene] public bool value;

    public void ActivateInteraction() => _entry.allowMotion = true;

    protected override void OnClick(PointerEvent e)
    {
        if (string.IsNullOrWhiteSpace(clickAnimKey))
            return;
        _entry.allowMotion = false;
        animatorComponent.Set(clickAnimKey, value);
    }
}
