namespace Velko.UI;

/// <summary>Shows the value as a bar and in percent.</summary>
public sealed class UISlider : SliderBase
{
    [FromScene] private Slider? slider;
    [FromScene] private Text? textPercent;

    protected override void SetValue(float value)
    {
        if (slider != null)
            slider.Value = value;
        if (textPercent != null)
            textPercent.Value = $"{value * 100:0}%";
    }
}
