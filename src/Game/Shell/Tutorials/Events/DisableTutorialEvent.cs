namespace Metagame.Tutorials.Events;

/// <summary>No new hand in this scene; one that is shown stays until it is stopped.</summary>
public sealed record DisableTutorialEvent;
