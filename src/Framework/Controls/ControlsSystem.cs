namespace Quarn.Controls;

/// <summary>Gathers the controls below it and passes on their state each frame. What lies under no control is left alone.</summary>
public sealed class ControlsSystem : Component, IControlsGroups
{
    private readonly List<Control> _roots = [];

    public ControlsSystemStatistics Statistics { get; } = new();

    public ControlsUpdate ControlsUpdate { get; } = new();

    public float AppliedBlend => 1;

    public bool AppliedVisible => true;

    public bool AppliedInteractive => true;

    public void Add(Control control) => _roots.Add(control);

    public void Remove(Control control) => _roots.Remove(control);

    public void Clear() => _roots.Clear();

    public void ForceUpdate()
    {
        foreach (var root in _roots)
            root.ForceUpdate();
    }

    /// <summary>After objects were added or removed at or below `controlTransform`.</summary>
    public void RebuildControls(SceneObject controlTransform)
    {
        if (controlTransform.Parent?.FindUp<IControlsGroups>() is { } group)
            Build(group);
        // All, not only the group: else what is new in a hidden panel would be seen.
        ForceUpdate();
    }

    protected override void OnCreated()
    {
        Build(this);
        // So that the first picture already shows what is hidden as hidden.
        UpdateSystem();
    }

    protected override void OnLateFrame() => UpdateSystem();

    private static void Build(IControlsGroups group)
    {
        group.Clear();
        group.ControlsUpdate.Clear();
        AddControl(group, ((Component)group).Object);
    }

    private static void AddControl(IControlsGroups group, SceneObject it)
    {
        group.ControlsUpdate.Add(it);
        foreach (var child in it.Children)
        {
            if (child == null)
                continue;
            if (child.Get<Control>() is not { } control)
            {
                AddControl(group, child);
                continue;
            }
            control.SetParent(group);
            group.Add(control);
            control.Clear();
            control.ControlsUpdate.Clear();
            AddControl(control, child);
        }
    }

    private void UpdateSystem()
    {
        Statistics.Clear();
        foreach (var root in _roots)
            root.UpdateState(Statistics);
        foreach (var root in _roots)
            root.UpdateBlend(Statistics);
    }
}
