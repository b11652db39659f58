namespace MiniGames.Games.Gingerbread;

/// <summary>What the steps tell each other.</summary>
public static class ScenarioParametersNames
{
    public const string selectedGingerbreadId = "SelectedGingerbreadId";
}
