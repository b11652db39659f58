namespace Velko.SoundSystem;

public static class SpeakerExtension
{
    public static Tween FadeVolume(this Speaker speaker, float to, float seconds) =>
        Tween.Float(() => speaker.Volume, value => speaker.Volume = value, to, seconds);
}
