namespace Engine;

/// <summary>A part of a scene object that does one job. The engine calls the callbacks that it overrides.</summary>
public abstract class Component : EngineObject
{
    private SceneObject _object = null!;
    private bool _enabled = true;

    public SceneObject Object => IsBuried ? throw new GoneException(Path) : _object;

    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            SceneObject.TreeVersion++;
            if (IsCreated && !IsGone)
                Settle();
        }
    }

    /// <summary>Enabled and on an active object.</summary>
    public bool IsLive => _enabled && !IsGone && _object.IsActive;

    internal string Path => _object is null ? GetType().Name : $"{_object.Path}/{GetType().Name}";

    internal bool IsBuried { get; private set; }

    internal bool IsCreated { get; private set; }

    internal bool IsEntered { get; private set; }

    internal bool IsStarted { get; set; }

    /// <summary>Calls of the scene file that hang on events of this component.</summary>
    internal List<Wire>? Wires { get; set; }

    // Where Callbacks keeps this component.
    internal Crew? Crew;
    internal int CrewPlace;

    /// <summary>Once, when the object is first active; everything is injected.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    /// <summary>Once, before the first frame.</summary>
    protected virtual void OnStarted() { }

    protected virtual void OnFrame() { }

    /// <summary>After tweens, posted work and animators.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>Every 0.02 s of scaled time.</summary>
    protected virtual void OnStep() { }

    protected virtual void OnPaused(bool paused) { }

    protected virtual void OnFocus(bool focused) { }

    /// <summary>At the end of the object's last frame, and only if it was created.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>For the engine's own components: live from now on, just before OnEnabled.</summary>
    internal virtual void Enter() { }

    /// <summary>For the engine's own components: live no longer; at a destruction at once, else just after OnDisabled.</summary>
    internal virtual void Leave() { }

    /// <summary>For the engine's own components: the file's values are set; wrong ones throw.</summary>
    internal virtual void CheckData() { }

    internal void Attach(SceneObject owner) => _object = owner;

    /// <summary>Its object, even after the end.</summary>
    internal SceneObject OwnerUnchecked => _object;

    internal void Create()
    {
        if (IsCreated || IsGone)
            return;
        IsCreated = true;
        Guard.Run(OnCreated, this);
    }

    /// <summary>Enters or leaves, as the switches of component and object say.</summary>
    internal void Settle()
    {
        bool live = IsLive && _object.IsAwake;
        if (live == IsEntered)
            return;
        IsEntered = live;
        if (live)
        {
            Callbacks.Add(this);
            Guard.Run(Enter, this);
            Guard.Run(OnEnabled, this);
        }
        else
        {
            Callbacks.Remove(this);
            Guard.Run(OnDisabled, this);
            Guard.Run(Leave, this);
        }
    }

    /// <summary>Destroyed: out of all lists at once, while OnDisabled waits for the end of the frame.</summary>
    internal void Vanish()
    {
        MarkGone();
        if (!IsEntered)
            return;
        Callbacks.Remove(this);
        Guard.Run(Leave, this);
    }

    internal void Bury()
    {
        if (IsBuried)
            return;
        if (IsEntered)
            Guard.Run(OnDisabled, this);
        IsEntered = false;
        if (IsCreated)
            Guard.Run(OnDestroyed, this);
        IsBuried = true;
    }

    internal void RunStarted() => OnStarted();

    internal void RunFrame() => OnFrame();

    internal void RunLateFrame() => OnLateFrame();

    internal void RunStep() => OnStep();

    internal void RunPaused(bool paused) => OnPaused(paused);

    internal void RunFocus(bool focused) => OnFocus(focused);
}
