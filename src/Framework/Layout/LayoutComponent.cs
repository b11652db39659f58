using System.Text;

namespace Quarn.Controls.Layout;

/// <summary>A part of the layout tree and the object it was found on.</summary>
public readonly record struct LayoutComponent<T>(SceneObject Transform, T Component)
{
    public string Name => Transform.Name;

    /// <summary>For error messages: the names from the root down, each followed by a slash.</summary>
    public string FullPath
    {
        get
        {
            var path = new StringBuilder();
            for (var it = Transform; it != null; it = it.Parent)
                path.Insert(0, it.Name + "/");
            return path.ToString();
        }
    }
}
