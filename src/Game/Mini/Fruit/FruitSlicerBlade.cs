using Utils;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Each finger cuts what lies on its way since it was last heard of, however fast it is.</summary>
public sealed class FruitSlicerBlade : MotionsListener, IPointerEventsListener
{
    /// <summary>Never quite still, a finger that lies on the picture goes less far from one frame to the next.</summary>
    private const float Tremble = 0.05f;

    private readonly Dictionary<PointerFilter, Vector3> _last = [];

    [FromScene] private FruitSlicerGameController _gameController;
    [FromScene] private Camera _camera;

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        var place = _camera.ToWorld(new Vector3(e.cursor, 0));
        var last = e.type == PointerEventType.Start ? place : _last.GetValueOrDefault(e.pointer, place);
        _last[e.pointer] = place;
        _gameController.Cut(new Segment3(last, place), isResting: e.type != PointerEventType.Start && Vector3.Distance(last, place) < Tremble);
    }

    public void UpdateItem(float dt, PointerEventsFilter filter)
    {
    }
}
