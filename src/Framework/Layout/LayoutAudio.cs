namespace Quarn.Controls.Layout;

public sealed class LayoutAudio(Speaker audioSource, LayoutAudioArgs audioArgs)
{
    /// <summary>On top of clicks that still sound.</summary>
    public void PlayClick()
    {
        if (audioArgs.ClickAudio != null)
            audioSource.PlayOnce(audioArgs.ClickAudio);
    }
}
