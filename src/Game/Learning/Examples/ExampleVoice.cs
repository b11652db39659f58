using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.Examples;

/// <summary>Reads the example aloud, and says what the child touches.</summary>
public sealed class ExampleVoice : Component
{
    [Inject] private QuarnAudio _quarnAudio;
    private int _readings;

    /// <summary>Each part of the example hops when its turn comes.</summary>
    public async Promise ReadAsync(IReadOnlyList<SymbolFrame> parts)
    {
        int reading = ++_readings;
        // The praise for the last round, or the name of the game, may still be under way.
        await _quarnAudio.WaitForVoiceAsync();
        foreach (var part in parts)
        {
            if (reading != _readings)
                return;
            part.Hop();
            await _quarnAudio.PlayVoiceAsync(Terms.Asset<Sound>(part.Word));
        }
    }

    /// <summary>At once: a child that plays needn't hear the example to its end, nor the last number.</summary>
    public void Say(string word)
    {
        _readings++;
        _quarnAudio.StopVoiceChannel();
        _quarnAudio.Say(new Term(word));
    }
}
