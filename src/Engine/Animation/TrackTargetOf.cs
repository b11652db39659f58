using System.Reflection;

namespace Engine;

internal sealed class TrackTarget<T> : TrackTarget
{
    private readonly DataNode _key;
    private readonly string _path;
    private readonly Type? _component;
    private readonly object? _rest;
    private readonly Func<object, T> _get;
    private readonly Action<object, T> _set;
    private readonly Func<DataNode, T> _read = node => (T)DataValues.Read(typeof(T), node)!;

    /// <summary>A value of the object itself. With `rest` it is one that comes on top and rests there.</summary>
    public TrackTarget(DataNode key, string path, Type? component, object? rest, Func<object, T> get, Action<object, T> set, Func<DataNode, T>? read = null)
    {
        (_key, _path, _component, _rest, _get, _set) = (key, path, component, rest, get, set);
        _read = read ?? _read;
    }

    public TrackTarget(DataNode key, string path, Type component, MemberInfo member)
        : this(key, path, component, null, Access<T>.Getter(member), Access<T>.Setter(member)) { }

    public override Track Read(DataNode node, Ease ease)
    {
        if (node.Entries == null)
            return new Track<T>([0], [_read(node)], ease);
        if (node["ease"] is { } own)
            ease = DataValues.Ease(own);
        var keys = node.Entries.Where(entry => entry.Key.Text != "ease").Select(entry => (At: DataValues.Number(entry.Key), Value: _read(entry.Value))).OrderBy(entry => entry.At).ToArray();
        if (keys.Length == 0)
            throw node.Error("a track has at least one value");
        return new Track<T>([.. keys.Select(it => it.At)], [.. keys.Select(it => it.Value)], ease);
    }

    public override Channel Bind(Animator animator, int index)
    {
        var it = ObjectNames.Down(animator.Object, _path) ?? throw _key.Error($"{animator.Object.Path} has no object '{_path}'");
        if (_component == null)
            return new Channel<T>(index, it, _rest == null ? it : animator.SwayOf(it), _get, _set);
        foreach (var part in it.Components)
            if (part.GetType() == _component && !part.IsGone)
                return new Channel<T>(index, part, part, _get, _set);
        throw _key.Error($"{it.Path} has no {_component.Name}");
    }
}
