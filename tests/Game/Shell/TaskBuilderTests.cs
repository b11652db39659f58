using MetaGame;
using Quarn.Sheets.Api;

namespace Tests.Shell;

public class TaskBuilderTests
{
    [TestCase("Words", "", "ru", 0, ExpectedResult = "кот", Description = "a sheet of the language's own goes first")]
    [TestCase("words", "", "en", 2, ExpectedResult = "fox\nowl", Description = "any case of letters; the row of the run")]
    [TestCase("Words", "b", "en", 1, ExpectedResult = "bus", Description = "rows of the content in their order")]
    [TestCase("Signs", "", "ru", 0, ExpectedResult = "знак")]
    [TestCase("Signs", "", "en", 0, ExpectedResult = "sign")]
    [TestCase("Signs", "", "en", 9, ExpectedResult = "sign", Description = "all were played: by chance")]
    public string EachRunHasItsTask(string database, string content, string language, int run)
    {
        var tasks = new RawSheetDocumentReadonly(
        [
            new RawSheetReadonly("wordsRU", "Task\nкот\n"),
            new RawSheetReadonly("Words", "Content,Task\nB,bat\na,ant\n,\"fox\nowl\"\nb,bus\nbc,cow\n"),
            new RawSheetReadonly("Signs", "Task,taskRU\nsign,знак\n"),
        ]);
        var data = new MetaGameData(Meta, tasks, new MiniGamesUserSave(), new TutorialsUserSave());
        return new EduGameTaskBuilder(data, database, content, language, run, shuffle: false).BuildTask();
    }

    private static RawSheetDocumentReadonly Meta => new(
        [.. new[] { "Minigames", "LegacyGames", "RewardsOrder", "StickerRewards", "Stories" }.Select(name => new RawSheetReadonly(name, "ID\n"))]);
}
