using Quarn.Core;

namespace Quarn.Controls.Align;

[Flags]
public enum AxisFilter { None = 0, AxisX = 1, AxisY = 2, AxisZ = 4 }

/// <summary>Keeps the things below it at equal distances between two others.</summary>
public sealed class DistributeChilds : Component
{
    [FromScene] private SceneObject? _childsRoot;
    [FromScene] private SceneObject? _start;
    [FromScene] private SceneObject? _finish;
    [FromScene] private AxisFilter _axisFilter = AxisFilter.AxisX | AxisFilter.AxisY | AxisFilter.AxisZ;
    private SceneObject[] _items = [];

    protected override void OnCreated() => _items = [.. (_childsRoot ?? Object).Children];

    protected override void OnLateFrame()
    {
        if (_start != null && _finish != null)
            DistributeHelper.Distribute(_start.Position, _finish.Position, _axisFilter, _items);
    }
}

public static class DistributeHelper
{
    /// <summary>The first thing lands on the start, the last one on the finish.</summary>
    public static void Distribute(Vector3 start, Vector3 finish, AxisFilter axisFilter, IReadOnlyList<SceneObject> items)
    {
        if (items.Count < 2)
            return;
        for (int i = 0; i < items.Count; i++)
        {
            Vector3 old = items[i].Position, place = Vector3.Lerp(start, finish, i / (items.Count - 1f));
            items[i].Position = new Vector3(
                axisFilter.HasFlag(AxisFilter.AxisX) ? place.X : old.X,
                axisFilter.HasFlag(AxisFilter.AxisY) ? place.Y : old.Y,
                axisFilter.HasFlag(AxisFilter.AxisZ) ? place.Z : old.Z);
        }
    }

    /// <summary>The same with some disorder, as flowers grow. Neighbours get similar offsets, and each place always the same.</summary>
    public static void Distribute(Vector3 start, Vector3 finish, Noise offsetXNoise, Noise offsetYNoise, Noise scaleNoise, IReadOnlyList<SceneObject> items)
    {
        Distribute(start, finish, AxisFilter.AxisX | AxisFilter.AxisY | AxisFilter.AxisZ, items);
        for (int i = 0; items.Count > 1 && i < items.Count; i++)
        {
            float u = Vector3.Distance(start, finish) * i / (items.Count - 1);
            items[i].Position += new Vector3(offsetXNoise.GetNoiseValue(u), offsetYNoise.GetNoiseValue(u), 0);
            items[i].LocalScale = new Vector3(scaleNoise.GetNoiseValue(u));
        }
    }
}
