namespace RodIroze.Games.Hide;

/// <summary>Digits are carried like letters.</summary>
public sealed class HideNumberTaskBuilder : HideLetterTaskBuilder;
