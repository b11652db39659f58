using Utils.UI.Window;

namespace Mechanics.RateUs;

public sealed class RateButton : ButtonResult<RateButton.ResultType>
{
    public enum ResultType { None, Rate, Later, Never }
}
