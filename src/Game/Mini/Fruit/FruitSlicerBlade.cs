using Utils;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Each finger cuts what lies on its way since it was last heard of, however fast it is.</summary>
public sealed class FruitSlicerBlade : MotionsListener, IPointerEventsListener
{
    private readonly Dictionary<PointerFilter, Vector3> _last = [];

    [FromScene] private FruitSlicerGameController _gameController;
    [FromScene] private Camera _camera;

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        var place = _camera.ToWorld(new Vector3(e.cursor, 0));
        var last = _last.GetValueOrDefault(e.pointer, place);
        if (e.type is PointerEventType.Finish or PointerEventType.Cancel)
            _last.Remove(e.pointer);
        else
            _last[e.pointer] = place;
        _gameController.Cut(new Segment3(last, place));
    }

    // One that rests is not heard of while another moves. Fruit flies into it all the same.
    public void UpdateItem(float dt, PointerEventsFilter filter)
    {
        foreach (var place in _last.Values)
            _gameController.Cut(new Segment3(place, place));
    }
}
