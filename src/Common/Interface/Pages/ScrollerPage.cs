namespace Utils.UI.Scroll;

public sealed class ScrollerPage : Component
{
    [FromScene] public string id = "";
    private Vector3? _originPosition;

    /// <summary>At the same place within it as in the first one.</summary>
    public void SetParent(SceneObject parent)
    {
        _originPosition ??= Object.LocalPosition;
        if (Object.Parent == parent)
            return;
        Object.MoveTo(parent, keepPlace: false);
        Object.LocalPosition = _originPosition.Value;
    }
}
