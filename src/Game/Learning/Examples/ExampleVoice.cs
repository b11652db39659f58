using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.Examples;

/// <summary>Reads the example aloud, and says what the child touches.</summary>
public sealed class ExampleVoice : Component
{
    [Inject] private QuarnAudio _quarnAudio;

    /// <summary>Each part of the example hops when its turn comes.</summary>
    public void Read(IReadOnlyList<SymbolFrame> parts) => Object.Promise(ReadAsync, parts);

    /// <summary>At once: a child that plays needn't hear the task to its end, nor the last number.</summary>
    public void Say(string word)
    {
        Object.CancelPromise<IReadOnlyList<SymbolFrame>>(ReadAsync);
        _quarnAudio.StopVoiceChannel();
        _quarnAudio.Say(new Term(word));
    }

    private async Promise ReadAsync(IReadOnlyList<SymbolFrame> parts)
    {
        // The praise for the last round, or the name of the game, may still be under way.
        await _quarnAudio.WaitForVoiceAsync();
        foreach (var part in parts)
        {
            part.Hop();
            await _quarnAudio.PlayVoiceAsync(Terms.Asset<Sound>(part.Word));
        }
    }
}
