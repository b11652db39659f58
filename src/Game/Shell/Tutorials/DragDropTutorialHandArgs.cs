namespace MetaGame.Tutorials;

public readonly record struct DragDropTutorialHandArgs(SceneObject DragStart, SceneObject DragFinish);
