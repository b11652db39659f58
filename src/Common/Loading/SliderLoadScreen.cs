using Velko.UI;

namespace Velko.LoadSystem;

public class SliderLoadScreen : LoadingScreen
{
    [FromScene] private SliderBase slider;

    public override void SetProgress(float progress) => slider.value = progress;
}
