using MetaGame.Tutorials;
using MiniGames.UI;
using QuarnStates.StateController;

namespace MiniGames.Games.Ship;

/// <summary>The ship sails, and meets what lies on its way. After a whirlpool or a log it sails on as soon as its animator does.</summary>
public sealed class ShipController : Component, IShipUpdate
{
    [FromScene] private ShipWind wind;
    [FromScene] private Animator _animator;
    [FromScene] private Animator _fog;
    [FromScene] private Shaker shaker;
    [FromScene] private MiniGameHealthPanel healthPanel;
    [FromScene] private SpokenHelp _help;
    [FromScene] private QuarnStateController shipStateController;
    [FromScene] private ShipStateReady stateReady;
    [FromScene] private ShipStateIdle stateIdle;
    [FromScene] private ShipStateMaelstrom stateMaelstrom;
    [FromScene] private ShipStateEmpty stateEmpty;
    [FromScene] private string idleName = "ShipIdle";
    [FromScene] private SceneObject _wheel;
    [FromScene] private float _wheelSeconds = 0.3f;
    [FromScene] private float _arrivalSeconds = 1;
    private SceneObject _finish;
    private List<ShipObstacle> _obstacles = [];

    /// <summary>The child steers.</summary>
    public bool IsSailing => stateIdle.IsCurrent;

    public void Begin(ShipCourse course) => (_obstacles, _finish) = (course.Obstacles, course.Finish);

    public void SetIdleState() => _animator.Trigger("ShipIdle");

    /// <summary>It comes to rest in the middle below the arch.</summary>
    public void Cheer()
    {
        shipStateController.SetState(stateReady);
        _animator.Trigger("ShipCheer");
        Tween.Scale(_wheel, Vector3.Zero, _wheelSeconds);
        Tween.Move(Object, _finish.Position, _arrivalSeconds).By(Ease.InOutSine);
    }

    public void SetRotation(float rotation) => stateIdle.SetRotation(rotation);

    public void ItemUpdate(float deltaTime)
    {
        shipStateController.UpdateController(deltaTime);
        if (!IsSailing)
            return;
        foreach (var obstacle in _obstacles)
            if (obstacle.Touches(Object.Position))
                Meet(obstacle);
    }

    protected override void OnCreated()
    {
        shipStateController.SetState(stateReady);
        _animator.Entered += state =>
        {
            if (state.Is(idleName))
                shipStateController.SetState(stateIdle);
        };
    }

    private void Meet(ShipObstacle obstacle)
    {
        obstacle.Meet();
        switch (obstacle.Kind)
        {
            case ShipObstacleKind.Fog:
                _fog.Trigger("Fog");
                return;
            case ShipObstacleKind.Wind:
                wind.Boost(obstacle.Object);
                return;
            case ShipObstacleKind.Maelstrom:
                _animator.Trigger(healthPanel.LastHit() ? "ShipMaelstromDie" : "ShipMaelstrom");
                stateMaelstrom.SetMaelstromTransform(obstacle.Object);
                shipStateController.SetState(stateMaelstrom);
                break;
            default:
                _animator.Trigger(healthPanel.LastHit() ? "ShipDie" : "ShipHit");
                shipStateController.SetState(stateEmpty);
                shaker.Shake();
                break;
        }
        _help.Answer(isRight: false);
        _ = healthPanel.LoseHealth();
    }
}
