namespace Quarn.Core;

/// <summary>Switches all components of a kind at and below its object with itself.</summary>
public abstract class EnableGroup<T> : Component where T : Component
{
    private readonly List<T> _childs = [];

    protected override void OnCreated() => SetChilds(Enabled);

    protected override void OnEnabled() => SetChilds(true);

    protected override void OnDisabled() => SetChilds(false);

    private void SetChilds(bool enabled)
    {
        _childs.Clear();
        Object.FindAll(into: _childs);
        foreach (var child in _childs)
            child.Enabled = enabled;
    }
}
