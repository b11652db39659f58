using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

/// <summary>Something to eat. When it was eaten or spat out, it grows again as soon as the worm is far enough away.</summary>
public sealed class FoodController : Component
{
    [FromScene] private SnakeUnitChildViews _views;
    [FromScene] private FoodCollider _collider;
    [FromScene] private FoodAnimator _foodAnimator;
    /// <summary>Half of the shortest time until it is back, in seconds.</summary>
    [FromScene] private float _respawnTimeout = 2;
    [Inject] private IEventBus _eventBus;
    private SceneObject _spawnObstacle = null!;
    private float _spawnWaitRadius;

    public SnakeItemSettings Unit { get; private set; } = null!;

    public bool IsActive => _collider.IsActive;

    public void SetContentUnit(SnakeItemSettings unit)
    {
        Unit = unit;
        Object.Name = unit.Letter != "" ? unit.Letter.ToUpperInvariant() : unit.Color;
        _views.SetContentUnit(unit);
    }

    /// <param name="spawnObstacle">Nothing grows nearer to it than the radius.</param>
    public void Init(SceneObject spawnObstacle, float spawnWaitRadius) => (_spawnObstacle, _spawnWaitRadius) = (spawnObstacle, spawnWaitRadius);

    protected override void OnCreated()
    {
        _collider.Eat += SensorOnEat;
        _collider.Spat += SensorOnSpat;
        _eventBus.Subscribe<SnakeNextUnit>(SnakeNextUnitListener);
    }

    private void SnakeNextUnitListener(SnakeNextUnit e) => _foodAnimator.SetCorrect(SnakeController.ContentUnitsEquals(e.ContentUnit, Unit));

    private void SensorOnEat()
    {
        _foodAnimator.Eat();
        Vanish();
    }

    private void SensorOnSpat()
    {
        _foodAnimator.Spat();
        Vanish();
    }

    private void Vanish()
    {
        _collider.IsActive = false;
        Object.Promise(RespawnAfterTimeoutAsync);
    }

    private async Promise RespawnAfterTimeoutAsync()
    {
        await Timeline.Delay(_respawnTimeout);
        do
            await Timeline.Delay(_respawnTimeout);
        while (Vector3.Distance(Object.Position, _spawnObstacle.Position) < _spawnWaitRadius);
        _collider.IsActive = true;
        _foodAnimator.Respawn();
    }
}
