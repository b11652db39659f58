using Utils.PointersEvents;

namespace Utils.Movers.Core.CameraMove;

/// <summary>Something that slides along one line, such as a camera.</summary>
public interface IMoverClient
{
    float clientPosition { get; set; }

    /// <summary>Where on that line a finger is, in screen heights.</summary>
    float getCursor(PointerEvent e);
}
