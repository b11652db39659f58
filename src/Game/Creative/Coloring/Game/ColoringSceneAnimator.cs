using MetaGame;
using Metagame.Audio;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Coloring;

/// <summary>A finished picture is admired.</summary>
public sealed class ColoringSceneAnimator : Component
{
    /// <summary>It comes to the middle, if it isn't there.</summary>
    [FromScene] private Animator? _sheet;

    /// <summary>Of that.</summary>
    [FromScene] private Speaker? _finalSound;
    [FromScene] private Character _cat;
    [FromScene] private VoiceLine _praise;
    [FromScene] private float _endTimeout = 1.8f;
    [Inject] private GameEnding _ending;

    public Promise ShowFinishAnimation()
    {
        if (_sheet != null)
            _sheet.Trigger("Finish");
        if (_finalSound != null)
            _finalSound.Play();
        _ending.Celebrate(_praise);
        Object.Promise(_cat.CheerAsync);
        return Timeline.Delay(_endTimeout);
    }
}
