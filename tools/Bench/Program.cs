using Bench;

// One table of figures, to be run by hand: dotnet run -c Release --project tools/Bench
// Frames of single scenes: dotnet run -c Release --project tools/Bench -- scene ComparingNumbers
// Frames while a finger paints: dotnet run -c Release --project tools/Bench -- painting
// Frames while thirty things fly, or forty germs play, and a finger cuts or wards them off: dotnet run -c Release --project tools/Bench -- flying
// The germs alone: dotnet run -c Release --project tools/Bench -- germs
// From the village into the doll house: dotnet run -c Release --project tools/Bench -- house
// Each area adds its rows here. Times are medians; other programs on the machine make them worse.

// Scenes name its components, though nothing here does.
System.Reflection.Assembly.Load("Game");
switch (args)
{
    case []:
        var table = new Table();
        FirstPicture.Add(table);
        Road.Add(table);
        FreshScene.Add(table);
        Flows.Add(table);
        ScrollingTiles.Add(table);
        Sprites.Add(table);
        Crowd.Add(table);
        ContentTables.Add(table);
        Toys.Add(table);
        table.Write();
        break;
    case [SceneFrames.Argument, .. var scenes]:
        foreach (string scene in scenes)
            SceneFrames.Measure(scene);
        break;
    case [Scribbling.Argument]:
        Scribbling.Measure();
        break;
    case [Flying.Argument]:
        Flying.Measure();
        break;
    case ["germs"]:
        Flying.MeasureGerms();
        break;
    case [HouseDoor.Argument]:
        HouseDoor.Measure();
        break;
    case [Toys.Argument]:
        table = new Table();
        Toys.Add(table);
        table.Write();
        break;
    // The rest measure in a process of their own.
    case [Road.Argument]:
        Road.Measure();
        break;
    case [FreshScene.Argument]:
        FreshScene.Measure();
        break;
    case [ScrollingTiles.Argument]:
        ScrollingTiles.Measure();
        break;
    case [Sprites.Argument, var painter, var count]:
        Sprites.Measure(painter, int.Parse(count));
        break;
    case [Crowd.Argument, var count]:
        Crowd.Measure(int.Parse(count));
        break;
}
