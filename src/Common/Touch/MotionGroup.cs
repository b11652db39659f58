using Utils.Motions.Components;
using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Utils.Movers.Core.LerpMove;
using Velko.SoundSystem;

namespace Utils.Motions;

/// <summary>The touchable things below one object, with the space in which they may be moved.</summary>
public class MotionGroup : Component
{
    private readonly List<MotionEntry> _extraMotions = [];
    private readonly List<MotionEntryDragDropBase> _loose = [];
    private MotionLimitsReference? _actualLimits;
    private MotionEntryInjectionFactory? _injectionFactory;
    private MotionSoundsBinder? _soundsBinder;

    /// <summary>None: the object itself.</summary>
    [FromScene] public SceneObject? root;
    [FromScene] public MotionLimitsBase limits;

    private SceneObject Root => root ?? Object;

    public void Inject(Camera camera, LerpMoveService lerpMoveService, IMotionInitStatus motionInitStatus, MotionSoundsBinder soundsBinder, ISoundController? soundController)
    {
        if (!Root.IsActive)
            return;
        _actualLimits = new MotionLimitsReference { value = limits };
        _injectionFactory = new MotionEntryInjectionFactory(camera, _actualLimits, lerpMoveService, soundController, motionInitStatus);
        _soundsBinder = soundsBinder;
        foreach (var entry in NewEntries())
            _injectionFactory.Inject(entry);
    }

    public void Init()
    {
        if (!Root.IsActive)
            return;
        foreach (var entry in NewEntries())
        {
            Init(entry);
            _soundsBinder?.Bind(entry);
        }
        foreach (var part in Root.FindAll<IMotionEntryInit>())
            part.MotionEntryInit();
    }

    /// <summary>For things that come later.</summary>
    public void InjectEntry(MotionEntry entry)
    {
        if (entry.isInitialized)
            return;
        if (_injectionFactory == null)
        {
            _extraMotions.Add(entry);
            return;
        }
        _injectionFactory.Inject(entry);
        Init(entry);
    }

    /// <summary>For all things of the group at once.</summary>
    public void SetLimits(MotionLimitsBase value)
    {
        if (_actualLimits != null)
            _actualLimits.value = value;
    }

    // Whatever happens, a child must not lose a toy.
    protected override void OnStep()
    {
        foreach (var entry in _loose)
            if (entry != null && entry.IsLive)
                entry.Tend();
        _loose.RemoveAll(static entry => entry == null);
    }

    private void Init(MotionEntry entry)
    {
        entry.Init();
        if (entry is MotionEntryDragDropBase thing)
            _loose.Add(thing);
    }

    private List<MotionEntry> NewEntries() => [.. Root.FindAll<MotionEntry>().Concat(_extraMotions).Distinct().Where(entry => entry != null && !entry.isInitialized)];
}
