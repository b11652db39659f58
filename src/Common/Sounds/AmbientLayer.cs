using Quarn.Core;

namespace Velko.SoundSystem;

/// <summary>Sounds that come now and then, each once before any comes again.</summary>
public class AmbientLayer : Asset
{
    [FromScene] public List<AudioModel> audios = [];
    [FromScene] public RangeFloat startRange = new(0, 3);
    [FromScene] public RangeFloat delayRange = new(0, 3);
    private int _currentIndex;
    private float _timeToWait = -1;
    private TimeSince _timeSince = new();

    public bool isTimeToPlay => _timeToWait >= 0 && _timeSince.value > _timeToWait;

    public AudioModel currentAudio => audios[_currentIndex];

    public void InitPlay()
    {
        Shuffle();
        _timeToWait = startRange.Random();
        _timeSince.Fixate();
        foreach (var audio in audios)
            audio.clip?.Prepare();
    }

    public AudioModel GetNext()
    {
        var next = currentAudio;
        if (++_currentIndex == audios.Count)
            Shuffle();
        return next;
    }

    public void UpdateTimeToNext()
    {
        _timeToWait = delayRange.Random();
        _timeSince.Fixate();
    }

    public void Stop() => _timeToWait = -1;

    private void Shuffle()
    {
        _currentIndex = 0;
        audios.Shuffle();
    }
}
