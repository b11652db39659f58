namespace MetaGame.MiniGames;

/// <summary>
/// Tells before a scene opens why a task can't be played there: rows of task tables that nobody could solve are reported and passed over.
/// A game's own stands in its folder and is named after the scene: SequenceCheck.
/// </summary>
public abstract class RoundCheck
{
    /// <summary>Those that tasks may name: each game that asks for colours has things of all of them.</summary>
    public static readonly string[] Colors = ["red", "orange", "yellow", "green", "blue", "violet", "pink", "brown"];

    private static readonly Lazy<Dictionary<string, RoundCheck>> s_byScene = new(() => typeof(RoundCheck).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(RoundCheck)))
        .ToDictionary(type => type.Name[..^"Check".Length], type => (RoundCheck)Activator.CreateInstance(type)!));

    public static IEnumerable<string> Scenes => s_byScene.Value.Keys;

    /// <summary>None when all is well, or nobody knows.</summary>
    public static string? FaultOf(string scene, EduGameArgs round, MetaGameData tables)
    {
        try
        {
            return s_byScene.Value.GetValueOrDefault(scene)?.FaultOf(round, tables);
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    /// <summary>None when the round can be played. What this throws is a reason as well.</summary>
    protected abstract string? FaultOf(EduGameArgs round, MetaGameData tables);
}
