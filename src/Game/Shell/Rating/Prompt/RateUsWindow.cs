using Utils.UI.Window;

namespace Mechanics.RateUs;

public sealed class RateUsWindow : WindowResult<RateButton.ResultType>
{
    [FromScene] private List<RateButton> buttons = [];

    protected override void OnInitialize()
    {
        foreach (var button in buttons)
            button.onClick += Complete;
    }
}
