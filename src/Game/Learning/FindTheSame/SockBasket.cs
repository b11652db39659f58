using System.Globalization;
using Metagame.Audio;
using Quarn.Audio;

namespace RodIroze.Games.FindTheSame;

/// <summary>Holds the pairs that were found, and counts them.</summary>
public sealed class SockBasket : Component
{
    [FromScene] private Text _tmp;
    [FromScene] private string _format = "{0}/{1}";
    [FromScene] private SceneObject _socksTransform;
    [FromScene] private string _showTriggerName = "Show";
    [FromScene] private string _hideTriggerName = "Hide";
    [FromScene] private string _catchTriggerName = "Catch";
    [FromScene] private Animator _animator;
    [Inject] private QuarnAudio _quarnAudio;
    private List<BasketTarget> _targets = [];
    private int _maxCount;

    public int Count { get; private set; }

    /// <summary>Where the pair goes that was counted last.</summary>
    public SceneObject SocksTransform => _targets[Count - 1].Target;

    public void InitMaxCount(int maxCount)
    {
        (Count, _maxCount) = (0, maxCount);
        _targets = _socksTransform.FindAll<BasketTarget>();
        Refresh();
        _animator.Trigger(_showTriggerName);
    }

    public void IncrementText()
    {
        Count++;
        Refresh();
    }

    /// <summary>A pair has landed. The child hears how many there are.</summary>
    public void Catch()
    {
        _animator.Trigger(_catchTriggerName);
        if (!_quarnAudio.IsVoiceChannelBusy())
            _quarnAudio.Say(new Term(Count.ToString(CultureInfo.InvariantCulture)));
    }

    public void HideBasket() => _animator.Trigger(_hideTriggerName);

    private void Refresh() => _tmp.Value = string.Format(CultureInfo.InvariantCulture, _format, Count, _maxCount);
}
