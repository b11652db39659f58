using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.Hide;

/// <summary>The ways out of the jar.</summary>
public sealed class FireflyPaths : Pathes;
