namespace MetaGame.Tutorials;

/// <summary>A soft ring of light round what a hand shows. It takes the size of that thing.</summary>
public sealed class HintHalo : Component
{
    [FromScene] private float _usualRadius = 1.9f;
    /// <summary>So much more than the thing itself.</summary>
    [FromScene] private float _margin = 0.2f;
    [FromScene] private float _longest = 0.8f;
    /// <summary>A wider ring would wash out all that stands beside the thing.</summary>
    [FromScene] private float _largestRadius = 2.4f;
    /// <summary>Inside the ring, as it is drawn.</summary>
    [FromScene] private float _drawnRadius = 1.5f;
    private float _radius;

    /// <summary>Goes round what a finger feels there. Of something long or large it lights the middle.</summary>
    public void Fit(SceneObject target)
    {
        var area = target.Find<Area>() ?? target.FindUp<Area>();
        var size = area == null ? Vector2.Zero : area.Extent;
        Fit(size == Vector2.Zero ? _usualRadius : MathF.Min(MathF.Max(size.X, size.Y) / 2, MathF.Min(size.X, size.Y) * _longest) + _margin);
    }

    /// <summary>Places feel more than they show, so that a thing counts that nearly reaches them. The light goes round what is drawn: what stands beside it is often the question.</summary>
    public void FitPlace(SceneObject place)
    {
        Fit(place);
        if (place.Find<Picture>() is { } drawn && drawn.Bounds.Size is var size)
            Fit(Math.Clamp(MathF.Max(size.X, size.Y) / 2 + _margin, 0.6f * _radius, _radius));
    }

    public void Fit(float radius)
    {
        _radius = MathF.Min(radius, _largestRadius);
        Object.LocalScale = new Vector3(_radius / _drawnRadius);
    }
}
