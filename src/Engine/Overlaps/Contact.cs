namespace Engine;

/// <summary>Two things that touch.</summary>
public readonly record struct Contact(Component Mine, Component Other, bool Solid);
