using QuarnStates.Signals;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Beside a place: what else happens when things come and go.</summary>
public abstract class SnappingComponent : Component
{
    /// <summary>When all components of the place know it.</summary>
    public virtual void Init() { }
}

public interface ISnappingInject
{
    void Inject(DragSnappingBase snapping);
}

/// <summary>On a thing: hears the signals of places.</summary>
public interface ISignalListener
{
    void ListenSignal(QuarnSignal signal);
}

public class SnappingComponentInjector(DragSnappingBase snapping)
{
    public void Inject(SnappingComponent component)
    {
        if (component is ISnappingInject place)
            place.Inject(snapping);
    }
}
