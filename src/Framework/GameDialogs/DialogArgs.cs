namespace Quarn.Dialogs;

public sealed record DialogArgs(string title, string text);
