namespace Quarn.Controls;

/// <summary>Shows, hides, fades and locks a whole panel: all pictures, texts and tap targets at and below its object.</summary>
public sealed class Control : Component, IControlsGroups
{
    private readonly List<Control> _childControls = [];
    [FromScene] private float _blend = 1;
    [FromScene] private bool _visible = true;
    [FromScene] private bool _interactive = true;
    private IControlsGroups? _parentControl;
    private bool _forceUpdate = true;

    /// <summary>Its own opacity, multiplied by that of the controls above it.</summary>
    public float Blend
    {
        get => _blend;
        set => _blend = value;
    }

    /// <summary>While it is off, nothing below changes.</summary>
    public bool Visible
    {
        get => _visible;
        set => _visible = value;
    }

    public bool Interactive
    {
        get => _interactive;
        set => _interactive = value;
    }

    public ControlsUpdate ControlsUpdate { get; } = new();

    public bool AppliedVisible { get; private set; } = true;

    public bool AppliedInteractive { get; private set; } = true;

    /// <summary>-1 before the first pass.</summary>
    public float AppliedBlend { get; private set; } = -1;

    public void SetParent(IControlsGroups parent) => _parentControl = parent;

    public void Add(Control control) => _childControls.Add(control);

    public void Remove(Control control) => _childControls.Remove(control);

    public void Clear() => _childControls.Clear();

    public void ForceUpdate()
    {
        _forceUpdate = true;
        foreach (var child in _childControls)
            child.ForceUpdate();
    }

    internal void UpdateState(ControlsSystemStatistics statistics)
    {
        statistics.UpdateControlState++;
        if (!_visible && !AppliedVisible && !_forceUpdate)
            return;
        AppliedVisible = _visible && _parentControl!.AppliedVisible;
        AppliedInteractive = _interactive && _parentControl!.AppliedInteractive;
        _forceUpdate = false;
        ControlsUpdate.UpdateVisible(AppliedVisible, statistics);
        ControlsUpdate.UpdateInteractive(AppliedInteractive && AppliedVisible, statistics);
        foreach (var child in _childControls)
            child.UpdateState(statistics);
    }

    internal void UpdateBlend(ControlsSystemStatistics statistics)
    {
        statistics.UpdateControlBlend++;
        if (!_visible)
            return;
        AppliedBlend = _blend * _parentControl!.AppliedBlend;
        ControlsUpdate.UpdateBlend(AppliedBlend, statistics);
        foreach (var child in _childControls)
            child.UpdateBlend(statistics);
    }

    protected override void OnDestroyed()
    {
        if (_parentControl.Exists())
            _parentControl.Remove(this);
    }
}
