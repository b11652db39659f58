namespace Utils.Movers.Core.CameraMove;

/// <summary>How the view follows a finger. All but the rates in units of the scene.</summary>
public abstract class DragConfig
{
    /// <summary>From here on the finger moves the view and nothing else.</summary>
    public float handleDistance = 0.1f;

    /// <summary>Units for each screen height.</summary>
    public float scale = 4;

    /// <summary>The share of the way per second.</summary>
    public float inertiaK = 8;

    /// <summary>How far beyond the free range the finger can pull until nothing more gives.</summary>
    public float safeZone = 1;

    /// <summary>The free range.</summary>
    public float safeMin = -6, safeMax = 6;

    /// <summary>Towards these ends the view gives like rubber, by the share safeK.</summary>
    public float min = -7, max = 7;
    public float safeK = 0.5f;
    public MoverMode mode = MoverMode.Motions;

    public float TrimConstrains(float value)
    {
        if (value < safeMin)
            value = Stretch(safeMin, min, value);
        return value > safeMax ? Stretch(safeMax, max, value) : value;
    }

    public float TrimConstrainsBrutal(float value) => Math.Clamp(value, safeMin, safeMax);

    private float Stretch(float safe, float end, float value) =>
        safe + (end - safe) * Math.Clamp(safeK * Math.Clamp(MathF.Abs(safe - value) / safeZone, 0, 1), 0, 1);
}

public class MoverConfig : DragConfig
{
    /// <summary>Let go, the view goes on to the nearest of these.</summary>
    public float[] snapping = [];
    public float manualPosition;
}

public class ScrollerConfig : DragConfig
{
    /// <summary>A shorter swipe springs back.</summary>
    public float scrollDistance = 0.5f;
    public float pageHeight = 3.2f;
    public float[] pages = [];

    /// <summary>The view stands still until the finger has come so far.</summary>
    public bool moveOnHandle;
}
