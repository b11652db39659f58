namespace RodIroze.Games.Examples;

/// <summary>An example like 3 + 4 = 7, in the texts that the child sees.</summary>
public sealed record Equation(string NumberA, string NumberB, string Answer, string Operator);
