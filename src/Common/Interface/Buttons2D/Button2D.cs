using Quarn.Core.Asyncs;

namespace Velko.UI;

/// <summary>A picture of the world as a button. It serves wherever a button is asked for.</summary>
public sealed class Button2D : Selectable2D
{
    public event Action? onClick
    {
        add => Click += value;
        remove => Click -= value;
    }

    public override void OnSubmit()
    {
        base.OnSubmit();
        if (IsLive && Interactive)
            Object.Promise(ShowPressAsync);
    }

    private async Promise ShowPressAsync()
    {
        DoStateTransition(SelectionState.Pressed, instant: false);
        await Timeline.Delay(colors.fadeDuration, unscaled: true);
        EvaluateAndTransitionToSelectionState();
    }
}
