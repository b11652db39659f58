using System.Globalization;

namespace Quarn.Core;

/// <summary>Writes the frames a second into the text beside it.</summary>
[Needs(typeof(Text))]
public class QuarnFpsCounter : Component
{
    [FromScene] private int _framesCount = 10;
    private int _frameCounter;
    private float _timer;

    protected override void OnFrame()
    {
        _frameCounter++;
        _timer += Clock.RealDelta;
        if (_frameCounter < _framesCount)
            return;
        // Halves go to the even number.
        Object.Get<Text>()!.Value = MathF.Round(_frameCounter / _timer).ToString(CultureInfo.InvariantCulture);
        _frameCounter = 0;
        _timer = 0;
    }
}
