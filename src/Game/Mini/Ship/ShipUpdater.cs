namespace MiniGames.Games.Ship;

/// <param name="count">Steps in this frame.</param>
/// <param name="time">Seconds of each.</param>
public readonly record struct UpdateFreq(int count, float time);

/// <summary>Lets the ship sail in short steps, so that after a hitch it doesn't jump over something.</summary>
public sealed class ShipUpdater : Component
{
    [FromScene] private float minUpdateTime = 0.2f;
    [FromScene] private int maxUpdatesPerFrame = 3;
    private List<IShipUpdate> _updates = [];

    public UpdateFreq CalcFreq(float deltaTime)
    {
        for (int count = 1; count < maxUpdatesPerFrame; count++)
            if (deltaTime / count < minUpdateTime)
                return new UpdateFreq(count, deltaTime / count);
        return new UpdateFreq(maxUpdatesPerFrame, minUpdateTime);
    }

    protected override void OnCreated() => _updates = Scenes.FindAll<IShipUpdate>();

    protected override void OnFrame()
    {
        var (count, time) = CalcFreq(Clock.Delta);
        for (; count > 0; count--)
            foreach (var it in _updates)
                it.ItemUpdate(time);
    }
}
