using Quarn.Sheets;

namespace MetaGame;

/// <summary>One story of the story game.</summary>
public sealed class StoryData
{
    public const string StorySheetName = "Stories";
    public const string NewStatus = "New";
    public const string SoonStatus = "Soon";

    [ColumnName("Status")] private string? _status;

    [ColumnName("ID")] public string Id { get; private set; } = "";

    [ColumnName("Scenes")] public string? Scenes { get; private set; }

    [ColumnName("Preview")] public string? Preview { get; private set; }

    [ColumnName("Music")] public string? Music { get; private set; }

    public StoryStatus Status => _status switch
    {
        NewStatus => StoryStatus.New,
        SoonStatus => StoryStatus.Soon,
        _ => StoryStatus.None,
    };
}
