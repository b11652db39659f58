using Quarn.Core.Asyncs;

/// <summary>Friends hop one after another. A tap breaks in, and the row goes on from whoever was tapped.</summary>
public sealed class HoppingRow : Component
{
    [FromScene] private Character[] _friends;
    [FromScene] private float _pauseSeconds = 0.15f;

    // Starting a flow again ends its earlier run, wherever that waits. So does the end of the scene.
    public void HopFrom(int first) => Object.Promise(HopAsync, first);

    protected override void OnStarted() => HopFrom(0);

    private async Promise HopAsync(int first)
    {
        for (int i = first; true; i = (i + 1) % _friends.Length)
        {
            await _friends[i].HopAsync();
            await Timeline.Delay(_pauseSeconds);
        }
    }
}
