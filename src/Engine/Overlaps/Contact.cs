namespace Engine;

/// <summary>Two things that touch. The normal points from the other to mine.</summary>
public readonly record struct Contact(Component Mine, Component Other, Vector3 Normal, bool Solid);
