namespace Velko.SoundSystem;

/// <summary>Volumes from 0 to 1 on a scale that is even in decibels: half is -40 dB.</summary>
public static class VolumeInfo
{
    public const float MinDecibels = -80;
    public const float NormalDecibels = 0;
    public const float MaxDecibels = 20;

    public static float ConvertVolumeTodB(float volume) =>
        volume < 0 ? MinDecibels : Math.Min(volume, 1) * (NormalDecibels - MinDecibels) + MinDecibels;

    public static float ConvertDecibelsToVolume(float dBValue) => (dBValue - MinDecibels) / (NormalDecibels - MinDecibels);
}
