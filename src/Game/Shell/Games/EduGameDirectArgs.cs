namespace MetaGame;

/// <summary>How a submenu starts an educational game.</summary>
/// <param name="ContentId">Which task rows are played, and which option the submenu is opened with afterwards.</param>
/// <param name="DatabaseName">The sheet that the tasks come from.</param>
/// <param name="ReturnMenu">The submenu's scene; empty for the main menu.</param>
public sealed record EduGameDirectArgs(string ContentId, string DatabaseName, string ReturnMenu);
