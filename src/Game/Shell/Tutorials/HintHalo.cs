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

    /// <summary>Goes round what a finger feels there. Of something long or large it lights the middle.</summary>
    public void Fit(SceneObject target)
    {
        var area = target.Find<Area>() ?? target.FindUp<Area>();
        var size = area == null ? Vector2.Zero : area.Extent;
        Fit(size == Vector2.Zero ? _usualRadius : MathF.Min(MathF.Max(size.X, size.Y) / 2, MathF.Min(size.X, size.Y) * _longest) + _margin);
    }

    public void Fit(float radius) => Object.LocalScale = new Vector3(MathF.Min(radius, _largestRadius) / _drawnRadius);
}
