using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Core.Collections;

namespace Metagame.Audio;

/// <summary>Says one of its lines in the present language, each in its turn, unless it is switched off or somebody speaks already.</summary>
public class VoiceLine : Component
{
    [FromScene] private List<Term> _lines = [];
    [FromScene] private bool _whenItAppears;
    /// <summary>While somebody speaks it waits for its turn, and is said in any case.</summary>
    [FromScene] private bool _waits;
    /// <summary>It answers a finger at once: who speaks then falls silent.</summary>
    [FromScene] private bool _interrupts;
    [Inject] private QuarnAudio _quarnAudio;
    private RandomQueue<Term>? _next;

    public void Say()
    {
        if (!Enabled || _lines.Count == 0)
            return;
        if (_interrupts)
            _quarnAudio.StopVoiceChannel();
        if (!_quarnAudio.IsVoiceChannelBusy())
            _quarnAudio.Say((_next ??= new RandomQueue<Term>(_lines)).Dequeue());
        else if (_waits)
            Object.Promise(SayInTurnAsync);
    }

    protected override void OnEnabled()
    {
        if (_whenItAppears)
            Say();
    }

    private async Promise SayInTurnAsync()
    {
        await _quarnAudio.WaitForVoiceAsync();
        Say();
    }
}
