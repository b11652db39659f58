namespace Tests;

/// <summary>A folder of data files for one test, and an engine that starts anew.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("quarn").FullName;

    public DataFolder()
    {
        World.Reset();
        DataFiles.AddFolder(_folder);
    }

    public string Path => _folder;

    public DataFolder With(string file, string text)
    {
        File.WriteAllText(System.IO.Path.Combine(_folder, file), text);
        DataFiles.Refresh();
        return this;
    }

    /// <summary>Loads "Test.scene.yaml" with these objects at once.</summary>
    public Operation Load(string scene)
    {
        With("Test.scene.yaml", scene);
        var load = Scenes.Load("Test")!;
        load.Finish();
        return load;
    }

    public void Dispose()
    {
        DataFiles.RemoveFolder(_folder);
        Directory.Delete(_folder, recursive: true);
        Log.Reset();
    }
}
