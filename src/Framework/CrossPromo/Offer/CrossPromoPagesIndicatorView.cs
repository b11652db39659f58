namespace Quarn.Core.CrossPromo;

/// <summary>A dot for each page.</summary>
public sealed class CrossPromoPagesIndicatorView : Component
{
    [FromScene] private Picture _prototype;
    [FromScene] private Color _activeColor = Color.White;
    [FromScene] private Color _otherColor = Color.White.With(0.4f);
    private Picture[] _dots = [];

    public void Create(int count) => _dots = [.. Enumerable.Range(0, count).Select(_ => SceneObject.Copy(_prototype, Object))];

    public void Show(int index)
    {
        for (int i = 0; i < _dots.Length; i++)
            _dots[i].Color = i == index ? _activeColor : _otherColor;
    }
}
