namespace Quarn.Audio;

public readonly record struct PlayAudioEventArgs(object Key, Sound? Clip, SoundGroup? Output);
