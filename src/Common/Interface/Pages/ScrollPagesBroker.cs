namespace Utils.UI.Scroll;

/// <summary>Puts two of the pages into the places that the animation moves.</summary>
public sealed class ScrollPagesBroker : Component
{
    [FromScene] private SceneObject _page0Parent;
    [FromScene] private SceneObject _page1Parent;

    /// <summary>Where all others wait.</summary>
    [FromScene] private SceneObject _pagesParent;
    [FromScene] private ScrollerPage[] _pages = [];

    public int count => _pages.Length;

    /// <summary>0 when there is none.</summary>
    public int FindPage(string id) => Math.Max(0, Array.FindIndex(_pages, page => page.id == id));

    public void SetPages(int page0, int page1)
    {
        for (int i = 0; i < _pages.Length; i++)
            _pages[i].SetParent(i == page0 ? _page0Parent : i == page1 ? _page1Parent : _pagesParent);
    }
}
