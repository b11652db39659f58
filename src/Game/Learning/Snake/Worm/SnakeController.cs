using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

/// <summary>The worm: swallows what is wanted and grows by it, and spits out the rest.</summary>
public sealed class SnakeController : Component
{
    [FromScene] private List<SnakeEatSensor> _eatSensors;
    [FromScene] private SnakeMouthSensor _mouthSensor;
    [FromScene] private SnakeTrail _snakeTrail;
    [FromScene] private SnakeAnimator _animator;
    /// <summary>After a wrong bite: the share of its speed that is left, and for how many seconds.</summary>
    [FromScene] private float _stunVelocity;
    [FromScene] private float _stunDuration = 0.5f;
    [Inject] private IEventBus _eventBus;
    private UISnakeTaskControllerBase? _taskController;

    /// <summary>Whether eating the food answers what is wanted. Without a letter the colour counts.</summary>
    public static bool ContentUnitsEquals(SnakeItemSettings? wanted, SnakeItemSettings food) => wanted switch
    {
        null => false,
        { Letter: "" } => wanted.Color == food.Color,
        _ => string.Equals(wanted.Letter, food.Letter, StringComparison.CurrentCultureIgnoreCase),
    };

    /// <param name="startLength">So many links it has at the start.</param>
    public void SetContent(UISnakeTaskControllerBase taskController, SnakeItemSettings[] units, int startLength)
    {
        _taskController = taskController;
        _snakeTrail.Clear();
        _snakeTrail.SetContent(units);
        _snakeTrail.AddSegments(startLength);
    }

    protected override void OnCreated()
    {
        foreach (var sensor in _eatSensors)
        {
            sensor.CheckFood = food => ContentUnitsEquals(_snakeTrail.GetCurrentUnit(), food);
            sensor.Eat += EatSensorOnEat;
            sensor.Spat += EatSensorOnSpat;
        }

        _mouthSensor.Enter += () => _animator.SetMouthOpen(true);
        _mouthSensor.Exit += () => _animator.SetMouthOpen(false);
        _snakeTrail.NewSegments += SnakeTrailOnNewSegments;
    }

    private void EatSensorOnEat(SnakeItemSettings unit)
    {
        _eventBus.Send(new SnakeEatEvent(unit, _stunVelocity, _stunDuration));
        _snakeTrail.AddSegments(1);
        _animator.Eat();
    }

    private void EatSensorOnSpat(SnakeItemSettings unit)
    {
        _eventBus.Send(new SnakeStunEvent(unit, _stunVelocity, _stunDuration));
        _animator.Stun();
    }

    private void SnakeTrailOnNewSegments()
    {
        if (_snakeTrail.IsLastUnit)
            _eventBus.Send(default(SnakeUnitsComplete));
        if (_taskController != null)
            _taskController.SetCurrentIndex(_snakeTrail.SegmentCount);
        if (_snakeTrail.GetCurrentUnit() is { } next)
            _eventBus.Send(new SnakeNextUnit(next));
    }
}
