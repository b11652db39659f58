using MetaGame.MiniGames.Progress;

namespace MetaGame;

/// <summary>The star that a round brings. It jumps out of what the child has made, up to its place on the progress bar.</summary>
public sealed class WonStar : Component
{
    // How far it has come, 0 to 1; its animation moves it.
    [FromScene] private float _way;
    /// <summary>How far its way swings out to the side.</summary>
    [FromScene] private Vector3 _swing = new(-5, 0, 0);
    [FromScene] private ProgressBar _progressBar;
    [FromScene] private Camera _camera;
    private Vector3 _start;

    /// <param name="work">What the child has finished; none: the middle of the screen.</param>
    public void SetStart(SceneObject? work)
    {
        var middle = _camera.ToScreen(Object.Parent!.Position);
        _start = work != null && Camera.Showing(work.Position) is { } game
            ? _camera.ToWorld(game.ToScreen(work.Position) with { Z = middle.Z })
            : Object.Parent!.Position;
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        var end = _progressBar.NextPlace;
        var bend = Vector3.Lerp(_start, end, 0.5f) + _swing;
        Object.Position = Vector3.Lerp(Vector3.Lerp(_start, bend, _way), Vector3.Lerp(bend, end, _way), _way);
    }
}
