namespace RodIroze.Games.Hats;

/// <summary>The child takes a hat.</summary>
public readonly record struct HatDragBusEvent(HatsDrag DragPart);

/// <summary>The child wants to put a hat onto somebody who wears one already.</summary>
public readonly record struct HatRefusedBusEvent(HatsDrop DropPart);

/// <summary>The child puts a hat onto the free place.</summary>
public readonly record struct HatDropBusEvent(HatsDrag DragPart, HatsDrop DropPart);
