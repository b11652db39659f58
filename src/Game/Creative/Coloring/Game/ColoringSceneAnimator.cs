using Metagame.Audio;
using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Coloring;

/// <summary>A finished picture is admired.</summary>
public sealed class ColoringSceneAnimator : Component
{
    /// <summary>It comes to the middle, if it isn't there.</summary>
    [FromScene] private Animator? _sheet;
    [FromScene] private Character _cat;
    [FromScene] private Speaker _finalSound;
    [FromScene] private Particles _confetti;
    [FromScene] private VoiceLine _praise;
    [FromScene] private float _endTimeout = 1.8f;

    public Promise ShowFinishAnimation()
    {
        if (_sheet != null)
            _sheet.Trigger("Finish");
        _finalSound.Play();
        _confetti.Play();
        _praise.Say();
        Object.Promise(_cat.CheerAsync);
        return Timeline.Delay(_endTimeout);
    }
}
