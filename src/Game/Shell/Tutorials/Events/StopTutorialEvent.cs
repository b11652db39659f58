namespace Metagame.Tutorials.Events;

/// <summary>Takes the hand away.</summary>
public sealed record StopTutorialEvent;
