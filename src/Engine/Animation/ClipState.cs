namespace Engine;

/// <summary>A state with its clip: how long it lasts, what it drives and calls, and where it leads.</summary>
internal sealed class ClipState(string name, string path)
{
    public string Name => name;

    public string Path => path;

    public float Length { get; set; }

    public bool Loops { get; set; }

    /// <summary>A number, or the parameter that holds it.</summary>
    public (float Number, int Parameter) Speed { get; set; } = (1, -1);

    /// <summary>Where it begins, as a share of its length.</summary>
    public (float Number, int Parameter) Start { get; set; } = (0, -1);

    /// <summary>By the machine's targets; none where this state drives nothing.</summary>
    public Track?[] Tracks { get; set; } = [];

    public (float At, DataNode Call)[] Calls { get; set; } = [];

    public Exit[] Exits { get; set; } = [];

    /// <summary>It leads on by itself when its clip is over.</summary>
    public bool Ends => Array.Exists(Exits, exit => Array.Exists(exit.When, condition => condition.Parameter < 0));

    /// <summary>From seconds in the state to a place in its clip.</summary>
    public float Place(float seconds) => Length <= 0 ? 0 : Loops ? seconds % Length : Math.Clamp(seconds, 0, Length);
}
