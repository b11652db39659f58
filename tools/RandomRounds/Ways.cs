namespace RandomRounds;

/// <summary>What leads on or home: answers to questions, gifts, buttons in the corner.</summary>
internal static class Ways
{
    private static readonly string[] s_names =
    [
        "Question/Yes", "Stickers/Continue", "Stickers/Middle", "DollHouse/Next", "Party/Next", "Home",
        "Back/Button", "BackCreative/Button", "BackStory/Button", "Back", "LeaveSubGame", "Village/Gift", "Window/Close",
    ];

    /// <summary>The first one that a finger reaches now.</summary>
    public static Vector2? Free() => s_names.Select(Sight.Free).FirstOrDefault(way => way != null);
}
