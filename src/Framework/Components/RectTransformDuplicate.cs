namespace Quarn.Core;

/// <summary>Keeps rectangles as large as another one.</summary>
public class RectTransformDuplicate : Component
{
    [FromScene] private Frame? _origin;
    [FromScene] private Frame[] _duplicates = [];
    [FromScene] private bool _applyWidth = true;
    [FromScene] private bool _applyHeight = true;

    protected override void OnLateFrame()
    {
        if (_origin == null)
            return;
        var box = _origin.Box;
        foreach (var duplicate in _duplicates)
            duplicate.Size = new Vector2(_applyWidth ? box.Width : duplicate.Size.X, _applyHeight ? box.Height : duplicate.Size.Y);
    }
}
