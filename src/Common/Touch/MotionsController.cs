using Utils.PointersEvents;

namespace Utils.Motions;

/// <summary>Where touches begin: hands those of its object, usually a backdrop, to all who listen, and so sets up what can be touched.</summary>
public class MotionsController : Component, IPressable, IReleasable
{
    private readonly PointerEventsResolver _resolver = new();
    private readonly List<Pointer> _held = [];
    private PointerEventConverter? _converter;

    /// <summary>None: the main one.</summary>
    [FromScene] public Camera? motionCamera;

    /// <summary>Only those beside it listen, not all of the scene.</summary>
    [FromScene] public bool componentsListeners;
    [FromScene] public bool unscaledTime;
    [FromScene] public float timeScale = 1;

    /// <summary>Off: somebody calls Init when all is ready.</summary>
    [FromScene] public bool initOnAwake = true;

    public event PointerResolverEvent? onPointerEvent;

    public void Init()
    {
        if (motionCamera == null)
            motionCamera = Camera.Main;
        if (motionCamera == null)
            throw new InvalidOperationException($"{Object.Name} needs a camera: its own or one tagged MainCamera");
        _converter = new PointerEventConverter(motionCamera);
        var config = new PointerEventsListenerConfig { converter = new PointerEventConverter(motionCamera) };
        foreach (var listener in componentsListeners ? Object.GetAll<MotionsListener>() : Scenes.FindAll<MotionsListener>())
            if (listener.CreateListener() is { } made)
                _resolver.AddListener(made, config);
        _resolver.onPointerEvent += (sender, args) => onPointerEvent?.Invoke(sender, args);
    }

    public void OnPointerDown(Pointer pointer)
    {
        _held.Add(pointer);
        Report(pointer, PointerEventType.Start);
    }

    public void OnPointerUp(Pointer pointer)
    {
        if (_held.Remove(pointer))
            Report(pointer, PointerEventType.Finish);
    }

    protected override void OnCreated()
    {
        if (initOnAwake)
            Init();
    }

    protected override void OnFrame()
    {
        // Each move counts, also one too short to be a drag, or things would lag behind at first.
        foreach (var pointer in _held)
            if (pointer.Moved != Vector2.Zero)
                Report(pointer, PointerEventType.Move);
        _resolver.Update((unscaledTime ? Clock.RealDelta : Clock.Delta) * timeScale);
    }

    protected override void OnPaused(bool paused)
    {
        if (paused)
            CancelAll();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            CancelAll();
    }

    protected override void OnDisabled() => CancelAll();

    private void Report(Pointer pointer, PointerEventType type)
    {
        if (_converter != null)
            _resolver.ReportEvent(_converter.Convert(pointer, type));
    }

    private void CancelAll()
    {
        _held.Clear();
        _resolver.CancelAll();
    }
}
