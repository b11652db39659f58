namespace RodIroze.Games.ComparingNumbers;

/// <summary>A sign's drag begins, or a sign is dropped between the numbers.</summary>
/// <param name="Id">The sign's text.</param>
/// <param name="Dropped">False when a drag begins.</param>
/// <param name="Sign">The dragged sign; none at a drop.</param>
public readonly record struct ComparingNumbersBusEvent(string Id, bool Dropped, ISign? Sign);
