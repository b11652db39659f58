using Quarn.ContentPackages;

// Makes packages that a server can hand out:
//   dotnet run --project tools/Packer -- OUTPUT VERSION FOLDER...
//   dotnet run --project tools/Packer -- packages 1.0.0 src/Game/Learning/Hats
// They belong on the server under Release/Android/VERSION/.
if (args.Length < 3)
{
    Console.Error.WriteLine("An output folder, the program's version and at least one folder of a game are needed.");
    return 1;
}
PackageWriter.Write(args[0], args[1], args[2..]);
return 0;
