namespace Utils.Fx;

/// <summary>A ray along the object's forward axis that ends at the first solid thing. It flickers, and what it meets may sparkle.</summary>
[Needs(typeof(Line))]
public sealed class LaserBeam : Component
{
    private readonly Hit[] _hits = new Hit[16];

    [FromScene] private float laserWidth = 1;

    /// <summary>How far its points stray, and how far they lie apart.</summary>
    [FromScene] private float noise = 0.05f, _step = 1;
    [FromScene] private float maxLength = 50;
    [FromScene] private Color color = Color.Parse("#F44B4B");
    [FromScene] private Line lineRenderer;
    [FromScene] private Particles? endEffect;
    private Vector3[] _points = [];

    protected override void OnStarted() => (lineRenderer.Width, lineRenderer.Color, lineRenderer.InWorld) = (laserWidth, color, true);

    protected override void OnFrame()
    {
        var (start, way) = (Object.Position, Object.Forward);
        float length = FindEnd(new Ray(start, way)) ?? maxLength;
        int last = Math.Max(1, (int)MathF.Ceiling(length / _step));
        if (_points.Length != last + 1)
            _points = new Vector3[last + 1];
        for (int i = 0; i <= last; i++)
        {
            var stray = new Vector3(Dice.Float(-noise, noise), Dice.Float(-noise, noise), 0);
            _points[i] = start + way * MathF.Min(i * _step, length) + (i is 0 || i == last ? Vector3.Zero : stray);
        }
        lineRenderer.Points = _points;
    }

    private float? FindEnd(Ray ray)
    {
        float? nearest = null;
        int count = Physics.Cast(ray, _hits, length: maxLength);
        for (int i = 0; i < count; i++)
            if (_hits[i].Part is Collider { Trigger: false, OneWay: false } && _hits[i].Distance < (nearest ?? float.MaxValue))
                nearest = _hits[i].Distance;
        if (endEffect == null)
            return nearest;
        if (nearest is { } distance)
        {
            endEffect.Object.Position = ray.At(distance);
            if (!endEffect.IsPlaying)
                endEffect.Play();
        }
        else
        {
            endEffect.Stop();
        }
        return nearest;
    }
}
