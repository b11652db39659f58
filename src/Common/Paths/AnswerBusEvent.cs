namespace RodIroze.Games.StarsFigures;

/// <summary>The child has tapped a right or a wrong one. Whoever looks on is glad or shakes their head.</summary>
public readonly record struct AnswerBusEvent(bool IsRight);
