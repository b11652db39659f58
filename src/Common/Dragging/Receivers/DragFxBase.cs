namespace Velko.Mechanics.DragDrop;

/// <summary>Something to see or hear while a thing is dragged.</summary>
public abstract class DragFxBase : Component
{
    public abstract void DragStartFx(SceneObject dragTransform);

    public abstract void DragSuccessFx(SceneObject dragTransform);

    public abstract void DragFailFx(SceneObject dragTransform);

    public abstract void DragCancelFx(SceneObject dragTransform);
}
