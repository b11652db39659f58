using Utils.Motions.Components;
using Velko.SoundSystem;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Beside something that can be clicked: what else a click does.</summary>
public abstract class PointClickComponent : Component
{
    /// <summary>When all components of the thing know it.</summary>
    public virtual void Init() { }
}

public interface IPointClickInject
{
    void Inject(MotionEntryPointClick entry);
}

public class PointClickComponentInjector(MotionEntryPointClick entry, ISoundController? soundController)
{
    public void Inject(PointClickComponent component)
    {
        if (component is IPointClickInject thing)
            thing.Inject(entry);
        if (component is ISoundControllerInject sounds)
            sounds.Inject(soundController);
    }
}
