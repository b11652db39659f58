using System;
using System.IO;
using System.Linq;
using Licences;

// What libraries, font and pictures ask to be passed on with them, as text files: Licences LIST TEXTS FOLDER
// LIST names the files of a published program, a line each; TEXTS has the usual licences, for packages that only name theirs. `dotnet publish` calls it.
if (args is not [var list, var texts, var folder])
{
    Console.Error.WriteLine("Licences LIST TEXTS FOLDER");
    return 2;
}

if (Directory.Exists(folder))
    Directory.Delete(folder, recursive: true);
Directory.CreateDirectory(folder);
try
{
    foreach (string place in File.ReadLines(list).Select(Package.FolderOf).OfType<string>().Distinct())
    {
        var package = Package.Read(place);
        File.WriteAllText(Path.Combine(folder, package.Name + ".txt"), package.Notice(texts));
    }
    return 0;
}
catch (InvalidDataException error)
{
    Console.Error.WriteLine($"error: {error.Message}");
    return 1;
}
