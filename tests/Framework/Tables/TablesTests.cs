using System.Text;
using MetaGame;
using Quarn.Sheets;
using Quarn.Sheets.Api;
using Quarn.Sheets.Ini;

namespace Tests.Framework.Tables;

public class TablesTests
{
    [SetUp]
    public void SetUp() => World.Reset();

    // ^ is a quote, | parts cells and / parts lines.
    [TestCase("a,b\r\n1,2\r\n", "a|b/1|2")]
    [TestCase("\uFEFFa,^b^\n1,2", "a|b/1|2", TestName = "ByteOrderMarkAndQuotedHeader")]
    [TestCase("a,\n1,^x,y^,2\n\n3", "a|/1|x,y|2//3", TestName = "SeparatorInACell")]
    [TestCase("a\n^one\ntwo^\n^^", "a/one\ntwo/", TestName = "LineBreakInACell")]
    [TestCase("a\n^say ^^hi^^^\n^x ^^a^^ y ^^b^^^", "a/say ^hi^/x ^a^ y ^b^", TestName = "QuotesInACell")]
    [TestCase("", "")]
    public void CsvIsCutAsSpreadsheetsWriteIt(string csv, string cells)
    {
        var read = new CsvStringReader(csv.Replace('^', '"'), ',', '\n');
        string text = string.Join('/', read.Records.Prepend(read.FieldHeaders).Select(record => string.Join('|', record)));
        Assert.That(text, Is.EqualTo(cells.Replace('^', '"')));
    }

    [Test]
    public void RowsBecomeRecords()
    {
        var sheet = new RawSheetReadonly("Games", "Id,Count,Speed,Big,Kind,Tags,Unknown\nfish,3,\"0,5\",1,Mini,a;b,x\ncat,,0.25,TRUE,Edu\ndog");
        var rows = sheet.Parse<Row>();

        Assert.That(rows.Select(row => row!.ToString()), Is.EqualTo(new[] { "fish 3 0.5 True Mini a+b", "cat 0 0.25 True Edu ", " 0 0 False None " }
            .Select((text, i) => i == 2 ? "dog" + text : text)));
        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void AWrongCellIsReportedWhereATeacherFindsIt()
    {
        var sheet = new RawSheetReadonly("Games", "Id,Count ,Kind\n, ,\ncat,many,Huge", "Meta/Games");

        Assert.That(sheet.Parse<Row>().Single()!.ToString(), Is.EqualTo("cat 0 0 False None "));
        Assert.That(World.Errors, Has.Count.EqualTo(2));
        Assert.That(World.Errors[0], Does.StartWith("Meta/Games, row 3, column Count: ").And.Contains("many"));
        Assert.That(World.Errors[1], Does.StartWith("Meta/Games, row 3, column Kind: ").And.Contains("Huge"));
    }

    [Test]
    public void SheetsComeAsASystemWithDecimalCommasSavesThem()
    {
        var sheet = new RawSheetReadonly("Games", "Id;Count;Speed\r\nfish;3;0,5\r\n\"a;b\";1;2\r\n");

        Assert.That(sheet.Parse<Row>().Select(row => row!.ToString()), Is.EqualTo(new[] { "fish 3 0.5 False None ", "a;b 1 2 False None " }));
    }

    [TestCase("utf-8")]
    [TestCase("utf-16")]
    [TestCase("windows-1251")]
    public void LettersComeAsASpreadsheetProgramWroteThem(string code)
    {
        using var files = new DataFolder();
        string file = Path.Combine(files.Path, "Test.csv");
        File.WriteAllText(file, "Ёж,cat", CodePagesEncodingProvider.Instance.GetEncoding(code) ?? Encoding.GetEncoding(code));

        Assert.That(Csv.TextOf(file), Is.EqualTo("Ёж,cat"));
    }

    [Test]
    public void AQuoteWithoutAnEndIsReported()
    {
        _ = new RawSheetReadonly("Games", "Id,Count\nfish,3\n\"cat,2\ndog,1", "Meta/Games");

        Assert.That(World.Errors, Has.One.StartsWith("Meta/Games, row 3: "));
    }

    [Test]
    public void AGamesOwnTableIsASheetOfTheSharedDocument()
    {
        using var files = new DataFolder()
            .With("Owls.tasks.csv", "Key,Value\nMainManuTrack,night")
            .With("Test.asset.yaml", "MetaGameSettingsConfig: { document: Tasks, sheetName: Owls }");

        Assert.That(Assets.Get<RawSheetDocumentReadonly>("Tasks")!.Sheets.Select(sheet => sheet.SheetName), Has.Member("Owls"));
        Assert.That(Assets.Get<MetaGameSettingsConfig>("Test")!.Value.MainManuTrack, Is.EqualTo("night"));
        Assert.That(Assets.Get<RawSheetDocumentReadonly>("Nothing"), Is.Null);
    }

    [Test]
    public void EachGameAddsItsRowsToTheSheetOfGames()
    {
        using var files = new DataFolder().With("Minigames.meta.csv", "Visible,ID,Scenes\n1,Owls,OwlsByNight\nmany,Bats,Bats");
        var games = Assets.Get<RawSheetDocumentReadonly>("Meta")!.Sheets.Single(sheet => sheet.SheetName == "Minigames").Parse<MiniGameData>();

        Assert.That(games.Select(game => game!.GameId), Is.Unique.And.Member("Owls").And.Member("Toys"));
        Assert.That(games.Single(game => game!.GameId == "Owls")!.GetScenes(), Is.EqualTo(new[] { "OwlsByNight" }));
        Assert.That(World.Errors.Single(), Does.Contain("row 3, column Visible: "));
    }

    [Test]
    public void DownloadedSheetsSurviveWrongCells()
    {
        var rows = CsvConverter.ToObjects<Row>("Id,Count,Speed,Big\nfish,x,1.5,1\ncat,2,\"1,5\",true", ',', '\n');

        Assert.That(rows.Select(row => row.ToString()), Is.EqualTo(new[] { "fish 0 1.5 False None ", "cat 2 1.5 True None " }));
        Assert.That(CsvConverter.ToObjects<Row>("Id,Id\na,b", ',', '\n'), Is.Empty);
    }

    [Test]
    public void IniLinesKeepAddressesWhole()
    {
        var pairs = IniParser.Parse("a: 1\n\n: lost\nurl: https://example.org:80/\nb");

        Assert.That(pairs, Is.EqualTo(new IniPair[] { new("a", "1"), new("url", "https://example.org:80/"), new("b", "") }));
        Assert.That(IniParser.Format(pairs), Is.EqualTo("a:1\nurl:https://example.org:80/\nb\n"));
    }

    private enum Kind { None, Edu, Mini }

    private class Row
    {
        [ColumnName("Id")] private string _id = "unset";
        [SheetConverter(fromSheet = typeof(Tags))] private string[] Tags { get; set; } = [];

        public int Count { get; set; }
        public float Speed { get; set; }
        public bool Big { get; set; }
        public Kind Kind { get; set; }

        public override string ToString() => FormattableString.Invariant($"{_id} {Count} {Speed} {Big} {Kind} {string.Join('+', Tags ?? [])}");
    }

    private class Tags : IFromSheet
    {
        public object? FromSheet(object? cellValue) => ((string?)cellValue)?.Split(';', StringSplitOptions.RemoveEmptyEntries);
    }
}
