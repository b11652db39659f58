namespace RodIroze.Games.Sequence;

/// <summary>The child has taken a sock out of the tub.</summary>
/// <param name="Id">The sock's id.</param>
public readonly record struct SequenceDragBusEvent(string Id, DragSock DragPart);
