using Utils.Motions;

namespace Zuraverov.Common.Clicks;

/// <summary>A part of the house that is as bright as its windows are open.</summary>
public sealed class AmbientArea : Component, IBoundsContainer
{
    private const float MaxWeight = 1000, MinWeight = 0.001f, MinDistance = 0.001f;

    [FromScene] public List<WindowsRouter?> windows = [];

    /// <summary>With all of them open.</summary>
    [FromScene] public float ambient = 1;

    /// <summary>From here the camera looks into it.</summary>
    [FromScene] public Bounds bounds;
    [FromScene] public bool useCustomLevel;
    [FromScene] public float customLevel = 1;

    public Vector3 position { get; private set; }

    public float actualAmbient { get; private set; }

    public float distance { get; private set; }

    public float weight { get; private set; }

    public bool inside { get; private set; }

    public Bounds boundsContainerValue
    {
        get => bounds;
        set => bounds = value;
    }

    public void Invalidate(Vector3 cameraPosition)
    {
        int open = 0;
        foreach (var window in windows)
            if (window == null)
                Log.Error("window == null", this);
            else if (window.isWindowOpen)
                open++;
        actualAmbient = useCustomLevel ? ambient * customLevel : windows.Count == 0 ? ambient : ambient * open / windows.Count;
        distance = Vector3.Distance(position, cameraPosition);
        inside = bounds.Contains(cameraPosition);
        weight = inside ? MaxWeight : Math.Clamp(1 / MathF.Max(distance, MinDistance), MinWeight, MaxWeight);
    }

    protected override void OnCreated() => position = Object.Position;
}
