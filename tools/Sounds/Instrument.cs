using MeltySynth;

namespace Sounds;

/// <summary>Numbers of General MIDI, and the font that plays them.</summary>
internal static class Instrument
{
    public const int Celesta = 8, Glockenspiel = 9, MusicBox = 10, Marimba = 12, Guitar = 24, Bass = 32, Pizzicato = 45, Harp = 46, Ocarina = 79, Pad = 89;

    public static SoundFont Font { get; } = new("/usr/share/sounds/sf2/FluidR3_GM.sf2");
}
