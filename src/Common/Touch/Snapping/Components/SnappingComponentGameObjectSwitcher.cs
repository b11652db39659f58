namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Shows one of several objects, by the kind of thing that was let go here.</summary>
public class SnappingComponentGameObjectSwitcher : SnappingReaction
{
    [FromScene] public GameObjectPair[] gameObjects = [];
    [FromScene] public Particles? defaultFx;

    public GameObjectPair? FindPair(MotionEntryDragDropBase entry) => Array.Find(gameObjects, pair => entry.HasCategory(pair.category));

    protected override void OnFinish(MotionEntryDragDropBase entry)
    {
        var found = FindPair(entry);
        if (found != null)
            foreach (var pair in gameObjects)
                pair.gameObject.Active = pair == found;
        var effect = found != null ? found.fx : defaultFx;
        if (effect != null)
            effect.Play();
    }
}

public class GameObjectPair
{
    public DragEntryCategory category;
    public SceneObject gameObject;
    public Particles? fx;
}
