namespace Quarn.Sheets.Api;

/// <summary>
/// A document of content tables: the folder `content/tables/NAME` with a CSV file for each sheet. A game's own sheet may stand in the game's
/// folder instead: `Letters.tasks.csv` is the sheet Letters of the document Tasks. Files of one name are one sheet, to which each game adds its rows.
/// </summary>
public class RawSheetDocumentReadonly(RawSheetReadonly[] sheets) : Asset
{
    private const string Extension = ".csv";

    static RawSheetDocumentReadonly() => Assets.Reader<RawSheetDocumentReadonly>((name, _) => Read(name));

    public RawSheetReadonly[] Sheets { get; } = sheets;

    private static RawSheetDocumentReadonly? Read(string name)
    {
        string folder = Path.Combine(Folders.Content, "tables", name);
        string ending = $".{name.ToLowerInvariant()}{Extension}";
        IEnumerable<string> own = Directory.Exists(folder) ? Directory.GetFiles(folder, "*" + Extension).Order(StringComparer.Ordinal) : [];
        var sheets = own.Select(file => Sheet(file, Extension)).Concat(Assets.Files(ending).Select(file => Sheet(file, ending)))
            .GroupBy(sheet => sheet.SheetName)
            .Select(parts => parts.Count() == 1 ? parts.First() : new RawSheetReadonly([.. parts]))
            .ToArray();
        return sheets.Length == 0 ? null : new RawSheetDocumentReadonly(sheets);

        RawSheetReadonly Sheet(string file, string ending)
        {
            string sheetName = Path.GetFileName(file)[..^ending.Length];
            string game = ending == Extension ? "" : $" of {Path.GetFileName(Path.GetDirectoryName(file))}";
            return new RawSheetReadonly(sheetName, Csv.TextOf(file), $"{name}/{sheetName}{game}");
        }
    }
}
