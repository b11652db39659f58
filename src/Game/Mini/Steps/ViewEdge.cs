namespace MiniGames.UI;

/// <summary>Keeps its distance to an edge of the picture in windows of every shape, without being on a canvas.</summary>
public sealed class ViewEdge : Component
{
    /// <summary>1 is the right or upper edge, -1 the left or lower one.</summary>
    [FromScene] private Vector2 _edge;

    /// <summary>For which the scene was composed.</summary>
    [FromScene] private Vector2 _halfView = new(13.714f, 7.714f);
    private Vector3 _place;

    protected override void OnCreated()
    {
        _place = Object.LocalPosition;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var more = _edge * (new Vector2(camera.HalfHeight * camera.Aspect, camera.HalfHeight) - _halfView);
        var place = _place + new Vector3(more, 0);
        if (Object.LocalPosition != place)
            Object.LocalPosition = place;
    }
}
