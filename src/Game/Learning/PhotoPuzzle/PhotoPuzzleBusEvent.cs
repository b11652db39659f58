namespace RodIroze.Games.PhotoPuzzle;

/// <summary>The child has moved a strip.</summary>
/// <param name="Correct">All strips show the picture that is asked for.</param>
public readonly record struct PhotoPuzzleBusEvent(bool Correct);

/// <summary>The child has only tapped a strip.</summary>
public readonly record struct PhotoTapBusEvent;
