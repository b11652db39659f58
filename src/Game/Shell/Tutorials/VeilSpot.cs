namespace MetaGame.Tutorials;

/// <summary>A spot with soft edges that stays as bright as the game, as large as what it marks.</summary>
public sealed class VeilSpot : Component
{
    [FromScene] private float _usualRadius = 1.9f;
    /// <summary>So much more than the thing itself.</summary>
    [FromScene] private float _margin = 0.3f;
    [Inject] private TutorialBlackout _blackout;
    private float _radius;

    public float Radius => _radius * MathF.Abs(Object.ToWorld.M11);

    /// <summary>Takes the size of what a finger feels there.</summary>
    public void Fit(SceneObject target)
    {
        var area = target.Find<Area>() ?? target.FindUp<Area>();
        var size = area == null ? Vector2.Zero : area.Extent;
        _radius = size == Vector2.Zero ? _usualRadius : MathF.Max(size.X, size.Y) / 2 + _margin;
    }

    public void Fit(float radius) => _radius = radius;

    protected override void OnCreated()
    {
        _radius = _usualRadius;
        _blackout.Add(this);
    }

    protected override void OnDestroyed() => _blackout.Remove(this);
}
