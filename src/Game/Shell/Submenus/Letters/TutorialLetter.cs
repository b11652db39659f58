namespace Submenus;

/// <summary>The letter that a demonstration taps in one language.</summary>
public sealed record TutorialLetter(string LanguageCode, string Letter);
