using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Emotions;

/// <summary>Closes the eyes for a moment, now and then.</summary>
public sealed class CharacterBlinkController : Component
{
    [FromScene] private Picture _eyeLeft;
    [FromScene] private Picture _eyeRight;
    [FromScene] private float _blinkTimeoutMin = 1;
    [FromScene] private float _blinkTimeoutMax = 4;
    [FromScene] private float _blinkTime = 0.2f;

    public void SetLids(Sprite lid) => _eyeLeft.Sprite = _eyeRight.Sprite = lid;

    /// <summary>Until it is told otherwise, or the next blink is over.</summary>
    public void Blink(bool closeEyes)
    {
        this.Promise(BlinkAsync);
        Close(closeEyes);
    }

    protected override void OnStarted() => Blink(closeEyes: false);

    private async Promise BlinkAsync()
    {
        while (true)
        {
            await Timeline.Delay(Dice.Float(_blinkTimeoutMin, _blinkTimeoutMax));
            Close(true);
            await Timeline.Delay(_blinkTime);
            Close(false);
        }
    }

    private void Close(bool isClosed) => _eyeLeft.Enabled = _eyeRight.Enabled = isClosed;
}
