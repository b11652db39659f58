using Quarn.Sheets.Api;

namespace MetaGame;

/// <summary>The tables of the menu: which games there are, with which scenes and tasks, and in which order rewards come.</summary>
public sealed class MetaGameData
{
    public const string ContentColumn = "Content";
    public const string IdColumn = "Id";
    public const string TaskColumn = "Task";

    private readonly RawSheetDocumentReadonly _metaGameSheet;
    private readonly RawSheetDocumentReadonly _miniGamesDatabaseSheet;
    private readonly MiniGamesUserSave _userSave;
    private readonly TutorialsUserSave _tutorialUserSave;
    private readonly MiniGameData[] _miniGameData;
    private readonly IGameData[] _allGames;
    private readonly HashSet<string> _reported = [];

    public MetaGameData(
        RawSheetDocumentReadonly metaGameSheet, RawSheetDocumentReadonly miniGamesDatabaseSheet,
        MiniGamesUserSave userSave, TutorialsUserSave tutorialUserSave)
    {
        _metaGameSheet = metaGameSheet;
        _miniGamesDatabaseSheet = miniGamesDatabaseSheet;
        _userSave = userSave;
        _tutorialUserSave = tutorialUserSave;
        _miniGameData = Parse<MiniGameData>(MiniGameData.MiniGamesSheetName);
        var legacyGames = Parse<LegacyGameData>(LegacyGameData.LegacyGameSheetName);
        RewardsOrder = Parse<RewardsOrderData>(RewardsOrderData.RewardsOrderSheetName);
        StickersData = Parse<StickerBookData>(StickerBookData.StickerBookSheetName);
        StoriesData = Parse<StoryData>(StoryData.StorySheetName);
        _allGames = [.. _miniGameData, .. legacyGames];
    }

    public IReadOnlyList<MiniGameData> MiniGames => _miniGameData;

    public RewardsOrderData[] RewardsOrder { get; }

    public StickerBookData[] StickersData { get; }

    public StoryData[] StoriesData { get; }

    public string LanguageCode => Terms.Code;

    public IGameData? FindGameData(string gameId) => _allGames.FirstOrDefault(game => game.GameId == gameId);

    public MiniGameData? FindMiniGameData(string gameId) => _miniGameData.FirstOrDefault(game => game.GameId == gameId);

    /// <exception cref="InvalidOperationException">The game has no sheet, or an empty one.</exception>
    public CreativeGameData FindCreativeGameData(string gameId) => Parse<CreativeGameData>(gameId).First();

    /// <summary>A task sheet, in any case of letters.</summary>
    public RawSheetReadonly? FindMiniGameDataBase(string databaseName) => _miniGamesDatabaseSheet.Sheets.FirstOrDefault(
        sheet => string.Equals(sheet.SheetName, databaseName, StringComparison.OrdinalIgnoreCase));

    /// <summary>The first row whose cell in the column is exactly this, or none.</summary>
    public T? FindDatabaseRow<T>(string databaseName, string columnName, string columnValue) where T : class, new() =>
        FindRows<T>(_miniGamesDatabaseSheet, databaseName, columnName, columnValue, StringComparison.Ordinal)?.FirstOrDefault();

    public T? FindDatabaseRowById<T>(string databaseName, string id) where T : class, new() =>
        FindDatabaseRow<T>(databaseName, IdColumn, id);

    public T? FindDatabaseRowByTask<T>(string databaseName, string task) where T : class, new() =>
        FindDatabaseRow<T>(databaseName, TaskColumn, task);

    /// <exception cref="InvalidOperationException">The sheet has no such row.</exception>
    public T GetDatabaseRowByTask<T>(string databaseName, string task) where T : class, new() =>
        FindDatabaseRowByTask<T>(databaseName, task) ?? throw new InvalidOperationException($"No row '{task}' in the sheet '{databaseName}'");

    public T? FindMetaDatabaseRow<T>(string databaseName, string columnName, string columnValue) where T : class, new() =>
        FindRows<T>(_metaGameSheet, databaseName, columnName, columnValue, StringComparison.Ordinal)?.FirstOrDefault();

    /// <summary>All rows that fit; none when the sheet or the column is missing.</summary>
    public List<T>? FindDatabaseRows<T>(string databaseName, string columnName, string columnValue, StringComparison comparison)
        where T : class, new() =>
        FindRows<T>(_miniGamesDatabaseSheet, databaseName, columnName, columnValue, comparison)?.ToList();

    /// <summary>The state of one start of a game from its house in the main menu.</summary>
    public MiniGameRuntime CreateMiniGameRuntime(string gameId, string contentId) =>
        CreateMiniGameRuntime(gameId, contentId, GetMiniGameData(gameId).Database, "");

    /// <summary>The state of one start of a game from a submenu, which brings its own tasks.</summary>
    public MiniGameRuntime CreateMiniGameRuntime(string gameId, EduGameDirectArgs args) =>
        CreateMiniGameRuntime(gameId, args.ContentId, args.DatabaseName, args.ContentId);

    /// <summary>Whether any game was completed with this letter or digit.</summary>
    public bool IsContentPlayed(string contentId) => _userSave.userData.Status.Exists(it => it.ContentId == contentId && it.RunIndex > 0);

    public CreativeGameRuntime CreateCreativeGameRuntime(string gameId, string contentId) =>
        new(FindCreativeGameData(gameId), _userSave.GetStatus(gameId, contentId));

    public ChooseCreativeGameRuntime CreateChooseCreativeGameRuntime(string gameId, string contentId) =>
        new(_userSave.GetStatus(gameId, contentId));

    public void Save() => _userSave.Save();

    /// <summary>Forgets in memory how often each game was played. The next <see cref="Save"/> makes it last.</summary>
    public void ResetSave() => _userSave.ResetData();

    /// <summary>Logs what is wrong in a table once, however often it is read.</summary>
    /// <param name="place">Document, sheet, row and column.</param>
    public void Report(string place, string fault)
    {
        if (_reported.Add(place))
            Log.Error(fault, place);
    }

    private static IEnumerable<T>? FindRows<T>(
        RawSheetDocumentReadonly document, string sheetName, string columnName, string value, StringComparison comparison)
        where T : class, new()
    {
        var sheet = document.Sheets.FirstOrDefault(it => it.SheetName == sheetName);
        var column = sheet?.FindColumn(columnName);
        if (sheet == null || column == null)
            return null;
        return Enumerable.Range(0, sheet.Rows.Length)
            .Where(row => string.Equals(sheet.Rows[row].ValueOf(column), value, comparison))
            .Select(row => sheet.Parse<T>(row))
            .OfType<T>();
    }

    private MiniGameRuntime CreateMiniGameRuntime(string gameId, string contentId, string? databaseName, string taskContentId)
    {
        var data = GetMiniGameData(gameId);
        var status = _userSave.GetStatus(gameId, contentId);
        var taskBuilder = new EduGameTaskBuilder(this, databaseName ?? "", taskContentId, LanguageCode, status.RunIndex, data.Shuffle, data);
        return new MiniGameRuntime(data, status, _tutorialUserSave, taskBuilder);
    }

    private MiniGameData GetMiniGameData(string gameId) =>
        FindMiniGameData(gameId) ?? throw new InvalidOperationException($"No row for the game '{gameId}' in the sheet '{MiniGameData.MiniGamesSheetName}'");

    private T[] Parse<T>(string sheetName) where T : class, new()
    {
        var sheet = _metaGameSheet.Sheets.FirstOrDefault(it => it.SheetName == sheetName)
            ?? throw new InvalidOperationException($"The tables have no sheet '{sheetName}'");
        return [.. sheet.Parse<T>().OfType<T>()];
    }
}
