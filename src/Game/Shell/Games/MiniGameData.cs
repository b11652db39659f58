using Quarn.Sheets;
using Quarn.Sheets.Api;

namespace MetaGame;

/// <summary>An educational game: its scenes, its tasks, its music.</summary>
public sealed class MiniGameData : IGameData, ITableRow
{
    public const string MiniGamesSheetName = "Minigames";

    [ColumnName("Scenes")] private string? _scenes;

    [ColumnName("ID")] public string GameId { get; private set; } = "";

    /// <summary>The scene in which the child chooses something before the first round. Most games have none.</summary>
    [ColumnName("MenuScene")] public string? MenuScene { get; private set; }

    /// <summary>The sheet with the game's tasks, without the language code.</summary>
    [ColumnName("DB")] public string? Database { get; private set; }

    /// <summary>Tasks come by chance from the first run on.</summary>
    [ColumnName("Shuffle")] public bool Shuffle { get; private set; }

    [ColumnName("Music")] public string? Music { get; private set; }

    [ColumnName("Visible")] public bool Visible { get; private set; }

    /// <summary>The cover between two rounds.</summary>
    [ColumnName("Transition")] public string? Transition { get; private set; }

    public string Place { get; set; } = "";

    /// <summary>One scene name a line.</summary>
    public string[] GetScenes() =>
        (_scenes ?? "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>One scene is played once for each line of the task; several scenes are played once each, with the whole task.</summary>
    public SceneTaskRunInfo[] PlanRounds(string task) => GetScenes() switch
    {
        [var scene] when task.Trim() != "" => [.. task.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(line => new SceneTaskRunInfo(scene, line))],
        var scenes => [.. scenes.Select(scene => new SceneTaskRunInfo(scene, task.Trim()))],
    };
}
