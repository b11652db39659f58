namespace Engine;

/// <summary>A switch that a click turns on and off.</summary>
public class Toggle : Component, IPressable, IReleasable, IClickable
{
    private PressLook? _look;
    private bool _on;
    private SceneObject? _mark;

    public event Action<bool>? Changed;

    public bool On
    {
        get => _on;
        set
        {
            if (_on == value)
                return;
            _on = value;
            ShowMark();
            if (value && Group != null)
                Group.Choose(this);
            Changed?.Invoke(value);
        }
    }

    public ToggleGroup? Group { get; set; }

    /// <summary>Active while the switch is on.</summary>
    public SceneObject? Mark
    {
        get => _mark;
        set
        {
            _mark = value;
            ShowMark();
        }
    }

    public void OnPointerDown(Pointer pointer) => (_look ??= new PressLook(Object)).Press();

    public void OnPointerUp(Pointer pointer) => _look?.Release();

    public void OnPointerClick(Pointer pointer)
    {
        if (!_on || Group == null)
            On = !_on;
    }

    internal override void Enter() => Group?.Add(this);

    internal override void Leave() => Group?.Remove(this);

    private void ShowMark()
    {
        if (_mark != null)
            _mark.Active = _on;
    }
}
