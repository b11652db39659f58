using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.Examples;

/// <summary>Reads the example aloud, and says what the child touches.</summary>
public sealed class ExampleVoice : Component
{
    [FromScene] private float _hopSeconds = 0.45f;
    [Inject] private QuarnAudio _quarnAudio;
    private int _readings;

    /// <summary>The line for one part of an example, or for a whole one: "3-plus-how-many-equals-7".</summary>
    public static Term LineOf(params IEnumerable<string> parts) => new(string.Join('-', parts.Select(part => part switch
    {
        "" => "how-many",
        "+" => "plus",
        "−" => "minus",
        "=" => "equals",
        var number => number,
    })));

    /// <summary>Each part of the example hops when its turn comes.</summary>
    public async Promise ReadAsync(IReadOnlyList<SymbolFrame> parts)
    {
        int reading = ++_readings;
        // The praise for the last round, or the name of the game, may still be under way.
        await _quarnAudio.WaitForSilenceAsync();
        if (reading != _readings)
            return;
        _quarnAudio.PlayVoice(Terms.Asset<Sound>(LineOf(parts.Select(part => part.Text)).Name));
        // "How much is three plus two?" begins with the end of the example.
        foreach (var part in parts[^1].Interactable ? parts.TakeLast(2).Reverse().Concat(parts.SkipLast(2)) : parts)
        {
            if (reading != _readings)
                return;
            part.Hop();
            await Timeline.Delay(_hopSeconds);
        }
        await _quarnAudio.WaitForVoiceAsync();
    }

    /// <summary>At once: a child that plays needn't hear the example to its end, nor the last number. Only the same one isn't cut off by itself.</summary>
    public void Say(string part)
    {
        if (Terms.Asset<Sound>(LineOf(part).Name) is { } line && _quarnAudio.IsPlaying(line))
            return;
        _readings++;
        _quarnAudio.StopVoiceChannel();
        _quarnAudio.Say(LineOf(part));
    }
}
