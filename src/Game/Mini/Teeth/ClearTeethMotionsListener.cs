/*
 * Serves as its own listener and turns each pointer event into a stroke on all painters.
 */
using Utils.Meshes.Paint;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.Teeth;

/// <summary>Every finger wipes the teeth.</summary>
public sealed class ClearTeethMotionsListener : MotionsListener, IPointerEventsListener
{
    private readonly FingerWays _fingers = new();

    [FromScene] public MeshPainter[] painters = [];

    public event Action<PointerEvent, PointerEventsFilter>? onMotion;

    public event Action? onPaint;

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        // Asked once, before the loop, because Next overwrites the remembered ray; a second call
        // would return the present one and leave no stroke.
        var from = _fingers.Next(e);
        foreach (var painter in painters)
            painter.Paint(from, e.ray);
        // Subscribers are told after the painting, so they see its result.
        onMotion?.Invoke(e, filter);
        onPaint?.Invoke();
    }

    public void UpdateItem(float dt, PointerEventsFilter filter) { }
}
