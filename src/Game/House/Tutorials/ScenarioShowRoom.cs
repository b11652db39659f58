using Metagame.Audio;
using Quarn.Core.Asyncs;
using Zuraverov.Rewards;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>The camera goes to a room, and whoever lives there says hello.</summary>
public sealed class ScenarioShowRoom : TutorialScenarioBase
{
    [FromScene] private RewardsCamera _camera;
    [FromScene] private float _positionX;

    /// <summary>The floor, the lowest is 0.</summary>
    [FromScene] private int _pageY;
    [FromScene] private Character[] _characters = [];
    [FromScene] private VoiceLine? _sentence;
    [FromScene] private float _characterTimeout = 0.2f;
    [FromScene] private float _timeout = 1.8f;

    public override async Promise DoExecute()
    {
        await _camera.MoveToTarget(_pageY, new Vector3(_positionX, 0, 0));
        if (_sentence != null)
            _sentence.Say();
        await Timeline.Delay(_characterTimeout);
        foreach (var character in _characters)
            character.WaveAsync().Forget();
        await Timeline.Delay(_timeout);
    }
}
