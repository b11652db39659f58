namespace MetaGame.DebugPanel;

/// <summary>Shows one page at a time, the first one at first. Each tab calls for its page by name.</summary>
public sealed class DebugPanelPagesController : Component
{
    [FromScene] private SceneObject[] _pages = [];
    [FromScene] private SceneObject[] _tabs = [];
    [FromScene] private float _otherOpacity = 0.5f;

    public void SetActive(string pageId)
    {
        foreach (var page in _pages)
            page.Active = page.Name == pageId;
        foreach (var tab in _tabs)
            tab.Opacity = tab.Name == pageId + "Tab" ? 1 : _otherOpacity;
    }

    protected override void OnCreated() => SetActive(_pages[0].Name);
}
