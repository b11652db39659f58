namespace RodIroze.Games.Examples.Flowers;

/// <param name="Id">What all of them are called.</param>
/// <param name="Number">Which of them it is, from 0.</param>
public readonly record struct CountNumbersCreateArgs(string Id, int Number);
