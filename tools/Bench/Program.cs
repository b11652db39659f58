using Bench;

// One table of figures, to be run by hand: dotnet run -c Release --project tools/Bench
// Frames of single scenes: dotnet run -c Release --project tools/Bench -- scene ComparingNumbers
// Each area adds its rows here. Times are medians; other programs on the machine make them worse.
if (args is [Sprites.Argument, var painter, var count])
{
    Sprites.Measure(painter, int.Parse(count));
    return;
}
if (args is [ScrollingTiles.Argument])
{
    ScrollingTiles.Measure();
    return;
}
if (args is [Road.Argument])
{
    Road.Measure();
    return;
}
if (args is [SceneFrames.Argument, .. var scenes])
{
    foreach (string scene in scenes)
        SceneFrames.Measure(scene);
    return;
}

var table = new Table();
FirstPicture.Add(table);
Road.Add(table);
Flows.Add(table);
ScrollingTiles.Add(table);
Sprites.Add(table);
ContentTables.Add(table);
table.Write();
