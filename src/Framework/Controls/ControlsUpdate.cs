using Quarn.Controls.Layout;

namespace Quarn.Controls;

/// <summary>The pictures, texts, particles, outlines and tap targets that follow one control.</summary>
public sealed class ControlsUpdate
{
    private readonly List<Drawable> _drawables = [];
    private readonly List<Area> _areas = [];
    private readonly List<LayoutRectEvents> _targets = [];

    /// <summary>Takes what stands on the object itself.</summary>
    public void Add(SceneObject it)
    {
        Add(it.Get<Picture>(), _drawables);
        Add(it.Get<Text>(), _drawables);
        Add(it.Get<Particles>(), _drawables);
        Add(it.Get<Area>(), _areas);
        // Taps and drags have one each.
        if (it.Get<LayoutRectEvents>() != null)
            _targets.AddRange(it.GetAll<LayoutRectEvents>());
    }

    public void Clear()
    {
        _drawables.Clear();
        _areas.Clear();
        _targets.Clear();
    }

    public void UpdateVisible(bool value, ControlsSystemStatistics statistics)
    {
        // Some may have been destroyed without a word since the tree was built.
        _drawables.RemoveAll(static it => it == null);
        _areas.RemoveAll(static it => it == null);
        _targets.RemoveAll(static it => it == null);
        foreach (var drawable in _drawables)
        {
            // Switched off and on, a burst would burst again.
            if (drawable is Particles particles)
                particles.Hidden = !value;
            else
                drawable.Enabled = value;
        }
        foreach (var target in _targets)
            target.UpdateVisible(value);
        statistics.UpdateVisibleCount += _drawables.Count + _targets.Count;
    }

    public void UpdateInteractive(bool value, ControlsSystemStatistics statistics)
    {
        foreach (var area in _areas)
            area.Enabled = value;
        foreach (var target in _targets)
            target.UpdateInteractive(value);
        statistics.UpdateInteractiveCount += _areas.Count + _targets.Count;
    }

    public void UpdateBlend(float value, ControlsSystemStatistics statistics)
    {
        foreach (var drawable in _drawables)
        {
            if (drawable is Particles || drawable == null)
                continue;
            if (drawable.Color.A != value)
                drawable.Color = drawable.Color.With(value);
            statistics.UpdateBlendCount++;
        }
    }

    private static void Add<T>(T? found, List<T> into) where T : class
    {
        if (found != null)
            into.Add(found);
    }
}
