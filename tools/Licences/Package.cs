using System;
using System.IO;
using System.Linq;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Licences;

/// <summary>A package as it lies on this machine, of either kind.</summary>
/// <param name="Licence">The short name of a usual one, such as MIT; none when the package has its own text.</param>
internal sealed record Package(string Folder, string Name, string Version, string? Licence, string Owner)
{
    private static readonly string[] s_own = ["licen", "copying"], s_others = ["notice"];

    /// <summary>Where the package lies to which a file belongs; none for our own files.</summary>
    public static string? FolderOf(string file)
    {
        for (string? folder = Path.GetDirectoryName(file); folder != null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(folder) && (Directory.EnumerateFiles(folder, "*.nuspec").Any() || (folder.Contains("node_modules") && File.Exists(Path.Combine(folder, "package.json")))))
                return folder;
        return null;
    }

    public static Package Read(string folder) =>
        Directory.EnumerateFiles(folder, "*.nuspec").FirstOrDefault() is { } description ? ReadLibrary(folder, XElement.Load(description)) : ReadArt(folder);

    /// <summary>Its own words, else those of the licence that it names.</summary>
    public string Notice(string texts)
    {
        string[] own = Files(s_own);
        var parts = own.Concat(Files(s_others)).Select(File.ReadAllText);
        if (own.Length == 0)
            parts = parts.Prepend(Usual(texts));
        return $"{Name} {Version}\n\n{string.Join("\n\n", parts)}".ReplaceLineEndings();
    }

    private static Package ReadLibrary(string folder, XElement description)
    {
        string? Find(string name) => description.Descendants().FirstOrDefault(it => it.Name.LocalName == name)?.Value;
        return new Package(folder, Find("id")!, Find("version")!, Find("license"), Find("copyright") ?? $"Copyright (c) {Find("authors")}");
    }

    private static Package ReadArt(string folder)
    {
        var description = JsonNode.Parse(File.ReadAllText(Path.Combine(folder, "package.json")))!;
        // Who has drawn a set of pictures stands there.
        string info = Path.Combine(folder, "info.json");
        var author = (File.Exists(info) ? JsonNode.Parse(File.ReadAllText(info))! : description)["author"];
        return new Package(folder, ((string)description["name"]!).Split('/')[^1], (string)description["version"]!, (string?)description["license"],
            $"Copyright (c) {(author is JsonObject person ? person["name"] : author)}");
    }

    private string[] Files(string[] names) =>
        [.. Directory.EnumerateFiles(Folder).Where(file => Array.Exists(names, name => Path.GetFileName(file).Contains(name, StringComparison.OrdinalIgnoreCase))).Order()];

    private string Usual(string texts)
    {
        string file = Path.Combine(texts, Licence + ".json");
        if (!File.Exists(file))
            throw new InvalidDataException($"{Name} {Version} has neither a licence file nor a usual licence: '{Licence}'");
        string text = (string)JsonNode.Parse(File.ReadAllText(file))!["licenseText"]!;
        string named = Regex.Replace(text, "(?m)^Copyright .*<.*>.*$", Owner);
        return named == text ? $"{Owner}\n\n{text}" : named;
    }
}
