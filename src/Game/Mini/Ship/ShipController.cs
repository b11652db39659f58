using MiniGames.UI;
using Quarn.Core.Asyncs;

namespace MiniGames.Games.Ship;

/// <summary>Sails before the wind, and meets what lies on its way.</summary>
public sealed class ShipController : Component
{
    [FromScene] private ShipHelm _helm;
    [FromScene] private SceneObject _hull;
    [FromScene] private SceneObject _cameraRig;
    [FromScene] private Animator _animator;
    [FromScene] private Animator _fog;
    [FromScene] private Shaker shaker;
    [FromScene] private MiniGameHealthPanel healthPanel;
    [FromScene] private MiniGameHelp _help;
    [FromScene] private float _force = 4.5f;
    [FromScene] private float _boostForce = 10;
    [FromScene] private float _boostSeconds = 1;
    [FromScene] private float _bankForce = 9;
    [FromScene] private float _turnK = 3;
    [FromScene] private float _speedK = 1.5f;
    [FromScene] private float _cameraK = 5;
    [FromScene] private float _whirlSeconds = 1.5f;
    [FromScene] private float _beamSeconds = 0.8f;

    /// <summary>After a hitch the ship must not jump over something.</summary>
    [FromScene] private float _longestStep = 0.1f;
    private ShipCourse _course;
    private float _speed, _heading, _boost;

    public bool IsSailing { get; private set; }

    public void Start(ShipCourse course)
    {
        _course = course;
        IsSailing = true;
    }

    public void Stop()
    {
        IsSailing = false;
        _animator.Trigger("Cheer");
    }

    protected override void OnFrame()
    {
        float seconds = MathF.Min(Clock.Delta, _longestStep);
        _cameraRig.Position += (Object.Position - _cameraRig.Position) * (1 - MathF.Exp(-_cameraK * seconds));
        if (!IsSailing)
            return;
        _boost -= seconds;
        var wind = _course.WindAt(Object.Position, out float bank);
        _helm.Turn(wind, bank, _boost > 0, seconds);
        _heading += (_helm.Rotation - _heading) * (1 - MathF.Exp(-_turnK * seconds));
        _speed += ((_boost > 0 ? _boostForce : _force) - _speed) * (1 - MathF.Exp(-_speedK * seconds));
        float angle = _heading * MathF.PI / 180;
        var aside = new Vector3(wind.Z, 0, -wind.X);
        Object.Position += (new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * _speed - aside * (bank * _bankForce)) * seconds;
        _hull.LocalAngles = new Vector3(0, 0, -_heading);

        foreach (var obstacle in _course.Obstacles)
            if (obstacle.Touches(Object.Position))
                Meet(obstacle);
    }

    private void Meet(ShipObstacle obstacle)
    {
        obstacle.Meet();
        if (obstacle.Kind == ShipObstacleKind.Fog)
            _fog.Trigger("Fog");
        else if (obstacle.Kind == ShipObstacleKind.Wind)
            _boost = _boostSeconds;
        else
            Object.Promise(HitAsync, obstacle);
    }

    /// <summary>The whirlpool turns the ship round, the log stops it. Then it sails on, if a heart is left.</summary>
    private async Promise HitAsync(ShipObstacle obstacle)
    {
        bool isWhirl = obstacle.Kind == ShipObstacleKind.Maelstrom;
        bool isLast = healthPanel.LastHit();
        IsSailing = false;
        _speed = 0;
        _help.Answer(isRight: false);
        _ = healthPanel.LoseHealth();
        _animator.Trigger(isWhirl ? "Maelstrom" : "Hit");
        if (isWhirl)
            _ = Tween.Move(Object, obstacle.Object.Position, _whirlSeconds / 3).By(Ease.OutCubic);
        else
            shaker.Shake();
        await Timeline.Delay(isWhirl ? _whirlSeconds : _beamSeconds);
        IsSailing = !isLast;
    }
}
