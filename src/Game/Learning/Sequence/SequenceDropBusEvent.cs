namespace RodIroze.Games.Sequence;

/// <summary>The child has dropped a sock on a gap.</summary>
/// <param name="Id">The id of the sock that is missing there.</param>
public readonly record struct SequenceDropBusEvent(string Id, DropSock DropPart);
