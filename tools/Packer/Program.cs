using Quarn.ContentPackages;

// Takes games out of a published program, so that it fetches them when a child first wants them:
//   dotnet run --project tools/Packer -- packages.yaml quarn server
// docs/packages.md leads through it.
if (args is not [var description, var program, var server])
{
    Console.Error.WriteLine("Packer DESCRIPTION PROGRAM SERVER: a description of the packages, the program's folder, and a folder for what belongs on the server");
    return 2;
}
try
{
    foreach (var package in PackageWriter.Write(description, program, server))
    {
        string[] facts = [$"{package.Files.Count} files, {package.Size / 1024 + 1} KB", string.Join(", ", package.Scenes),
            package.Needs.Count > 0 ? $"needs {string.Join(" and ", package.Needs.Select(needed => needed.Name))}" : "", package.IsBuildIn ? "comes with the program" : "is fetched"];
        Console.WriteLine($"{package.FileName}: {string.Join("; ", facts.Where(fact => fact != ""))}");
    }
    return 0;
}
catch (Exception error) when (error is DataException or InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
