using Utils.Lighting;

namespace Zuraverov.Common.Clicks;

/// <summary>Day or night, as the windows before the camera are open or drawn. All that is drawn with the material `lit` follows.</summary>
public sealed class AmbientController : Component
{
    private SceneObject? _mainCamera;

    [FromScene] private AmbientUpdater _ambientUpdater;
    [FromScene] public Color day = new(1, 1, 1, 1);
    [FromScene] public Color night = new(0, 0, 1, 1);
    [FromScene] public float level = 1;

    /// <summary>The share of the way per second.</summary>
    [FromScene] public float lerpK = 10;
    [FromScene] public List<AmbientArea> areas = [];

    public void UpdateLight() => _ambientUpdater.ambientLight = Color.Mix(night, day, Math.Clamp(level, 0, 1));

    protected override void OnCreated() => _mainCamera = Camera.Main?.Object;

    protected override void OnFrame()
    {
        if (_mainCamera == null)
            return;
        float weights = 0, sum = 0;
        foreach (var area in areas)
        {
            area.Invalidate(_mainCamera.Position);
            weights += area.weight;
            sum += area.actualAmbient * area.weight;
        }
        if (weights < float.Epsilon)
            return;
        float target = sum / weights;
        // Also while the house stands still, and a gift flies into another room.
        level += (target - level) * Math.Clamp(Clock.RealDelta * lerpK, 0, 1);
        // So near that nobody sees the rest: from here on nothing needs to be drawn anew.
        if (MathF.Abs(target - level) < 0.002f)
            level = target;
        UpdateLight();
    }
}
