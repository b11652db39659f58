namespace Utils.Motions;

/// <summary>Keeps things with those that hold them.</summary>
public class BindingManager : Component
{
    private readonly List<Binding> _bindings = [];

    [FromScene] public Binding[] initBindings = [];

    public Binding Add(SceneObject entry, SceneObject target, BindingStatus status)
    {
        Remove(entry, target);
        return Start(new Binding { entry = entry, target = target, status = status });
    }

    /// <summary>All of this entry and all of this target, not only the pair.</summary>
    public void Remove(SceneObject entry, SceneObject target) => Remove(binding => binding.entry == entry || binding.target == target);

    public void Remove(SceneObject item) => Remove(item, item);

    public void RemoveEntry(SceneObject item) => Remove(binding => binding.entry == item);

    public bool HasBinding(SceneObject entry, SceneObject target) => _bindings.Exists(binding => binding.entry == entry && binding.target == target);

    public bool HasBinding(SceneObject item) => _bindings.Exists(binding => binding.entry == item || binding.target == item);

    public List<Binding> Find(SceneObject item) => _bindings.FindAll(binding => binding.entry == item || binding.target == item);

    protected override void OnCreated()
    {
        foreach (var binding in initBindings)
        {
            if (binding.entry is not { IsActive: true } || binding.target is not { IsActive: true })
                continue;
            if (binding.status == BindingStatus.None)
                binding.status = BindingStatus.Position;
            Start(binding);
        }
    }

    protected override void OnFrame()
    {
        // What is gone follows and holds nothing.
        Remove(binding => binding.entry == null || binding.target == null);
        foreach (var binding in _bindings)
            binding.Update();
    }

    protected override void OnDestroyed() => Remove(_ => true);

    private Binding Start(Binding binding)
    {
        binding.Start();
        _bindings.Add(binding);
        return binding;
    }

    private void Remove(Predicate<Binding> which)
    {
        for (int i = _bindings.Count - 1; i >= 0; i--)
        {
            var binding = _bindings[i];
            if (!which(binding))
                continue;
            _bindings.RemoveAt(i);
            binding.End();
        }
    }
}
