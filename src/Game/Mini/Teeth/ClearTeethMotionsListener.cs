using Utils.Meshes.Paint;
using Utils.Motions;
using Utils.PointersEvents;

namespace MiniGames.Games.Teeth;

/// <summary>Every finger wipes the teeth.</summary>
public sealed class ClearTeethMotionsListener : MotionsListener, IPointerEventsListener
{
    [FromScene] public MeshPainter[] painters = [];

    public event Action<PointerEvent, PointerEventsFilter>? onMotion;

    public event Action? onPaint;

    public override IPointerEventsListener CreateListener() => this;

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        foreach (var painter in painters)
            painter.Paint(e.ray);
        onMotion?.Invoke(e, filter);
        onPaint?.Invoke();
    }

    public void UpdateItem(float dt, PointerEventsFilter filter) { }
}
