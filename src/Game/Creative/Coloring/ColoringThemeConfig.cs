namespace CreativeGames.Games.Coloring.Configs;

/// <summary>The pictures to colour, theme by theme.</summary>
public sealed class ColoringThemeConfig : Asset
{
    [FromScene] private List<ColoringTheme> _themes = [];

    public IReadOnlyList<ColoringTheme> Themes => _themes;

    /// <summary>None when no theme has it.</summary>
    public ColoringLevelConfig? GetLevelByID(int id) => _themes.SelectMany(theme => theme.LevelConfigs).FirstOrDefault(level => level.Id == id);
}

public sealed record ColoringTheme
{
    public string Name { get; init; } = "";

    public List<ColoringLevelConfig> LevelConfigs { get; init; } = [];

    /// <summary>Where its pictures are coloured, if not on the usual sheet.</summary>
    public string? GameScene { get; init; }
}

public sealed record ColoringLevelConfig
{
    public int Id { get; init; }

    /// <summary>Of its line drawing, and of the files in which the child's painting is kept.</summary>
    public string OutlineResourceName { get; init; } = "";
}
