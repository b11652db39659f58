using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>Says one of its lines in the present language, unless somebody speaks already.</summary>
public class VoiceLine : Component
{
    [FromScene] private List<Term> _lines = [];
    [FromScene] private bool _whenItAppears;
    [Inject] private QuarnAudio _quarnAudio;

    public void Say()
    {
        if (_lines.Count > 0 && !_quarnAudio.IsVoiceChannelBusy())
            _quarnAudio.Say(_lines[Dice.Int(0, _lines.Count)]);
    }

    protected override void OnEnabled()
    {
        if (_whenItAppears)
            Say();
    }
}
