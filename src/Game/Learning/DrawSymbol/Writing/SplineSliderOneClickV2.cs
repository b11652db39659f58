namespace Quarn.Game.LearnWrite;

/// <summary>The same as soon as the finger is down.</summary>
public sealed class SplineSliderOneClickV2 : SplineSliderOneClick, IPressable
{
    public void OnPointerDown(Pointer pointer) => Click();
}
