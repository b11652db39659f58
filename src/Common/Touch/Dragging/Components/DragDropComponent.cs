using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>On a thing or below it: what else happens while it is dragged.</summary>
public abstract class DragDropComponent : Component
{
    /// <summary>When all components of the thing know it.</summary>
    public virtual void Init() { }
}

public interface IMotionEntryDragDropInject
{
    void Inject(MotionEntryDragDropBase entry);
}

public interface IMotionInitStatusInject
{
    void Inject(IMotionInitStatus? status);
}

public interface ILocksDragEntryInject
{
    void Inject(LocksDragEntry locks);
}

/// <summary>Knows where a thing goes by itself.</summary>
public interface IDragDropComponentMove
{
    AsyncState Move();
}

/// <summary>Shows by triggers what is done to a thing.</summary>
public interface IDragDropComponentTriggersListener
{
    void SetTrigger(string triggerName);

    void ResetTrigger(string trigger);

    string GetDefaultTrigger();
}
