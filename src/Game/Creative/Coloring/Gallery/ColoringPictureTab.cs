using Quarn.Controls.Layout;

namespace CreativeGames.Games.Coloring;

/// <summary>A hall with the pictures of one theme.</summary>
public sealed class ColoringPictureTab : Component
{
    [FromScene] private string _theme = "";
    [FromScene] private LayoutRect _rect;

    public string Theme => _theme;

    /// <summary>Where the scroll has to stand to show it in the middle.</summary>
    /// <param name="viewWidth">Which differs from window to window.</param>
    public float ScrollPosition(float viewWidth) => viewWidth / 2 - _rect.AlignPosition.X;

    public List<ColoringMenuPictureButton> Pictures => Object.FindAll<ColoringMenuPictureButton>();
}
