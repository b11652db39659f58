namespace Quarn.Download.AssetBundleRuntime;

/// <summary>Knows what each package needs, also through others.</summary>
public sealed class AssetBundleDependencyResolver
{
    private readonly Dictionary<AssetBundleRuntimeInfo, List<AssetBundleRuntimeInfo>> _bundleToDependencies = [];
    private readonly Queue<AssetBundleRuntimeInfo> _workQueue = [];
    private readonly HashSet<AssetBundleRuntimeInfo> _workSet = [];

    public void AddDependency(AssetBundleRuntimeInfo bundle, AssetBundleRuntimeInfo dependency)
    {
        if (!_bundleToDependencies.TryGetValue(bundle, out var needs))
            _bundleToDependencies[bundle] = needs = [];
        needs.Add(dependency);
    }

    /// <summary>Popped, it gives what lies deepest first and the package itself last.</summary>
    public void BuildDependencyStack(AssetBundleRuntimeInfo bundle, Stack<AssetBundleRuntimeInfo> result)
    {
        result.Clear();
        _workSet.Clear();
        _workQueue.Clear();
        _workQueue.Enqueue(bundle);
        while (_workQueue.TryDequeue(out var next))
        {
            result.Push(next);
            _workSet.Add(next);
            foreach (var needed in _bundleToDependencies.GetValueOrDefault(next, []))
                if (!_workSet.Contains(needed))
                    _workQueue.Enqueue(needed);
        }
    }
}
