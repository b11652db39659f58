namespace Metagame.Tutorials.Events;

/// <summary>A hand shows how to drag something to its place.</summary>
public sealed record DragDropTutorialEvent(SceneObject Start, SceneObject Finish);
