namespace Quarn.Controls.Layout;

public class LayoutAudioArgs
{
    [FromScene] private Sound? _clickAudio;

    public Sound? ClickAudio => _clickAudio;
}
