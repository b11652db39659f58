namespace Quarn.Controls.Layout;

/// <summary>Topmost targets first, as their sorting groups say, from the outermost group in.</summary>
public sealed class LayoutInteractiveRectNodeComparer : IComparer<LayoutInteractiveRectNode>
{
    private readonly List<SortGroup> _lGroups = [];
    private readonly List<SortGroup> _rGroups = [];

    public int Compare(LayoutInteractiveRectNode? l, LayoutInteractiveRectNode? r)
    {
        Collect(l!.Transform, _lGroups);
        Collect(r!.Transform, _rGroups);
        for (int i = 0; i < _lGroups.Count && i < _rGroups.Count; i++)
        {
            var (left, right) = (_lGroups[i], _rGroups[i]);
            int above = left.Layer != right.Layer ? right.Layer.CompareTo(left.Layer) : right.Order.CompareTo(left.Order);
            if (above != 0)
                return above;
        }
        return _rGroups.Count.CompareTo(_lGroups.Count);
    }

    private static void Collect(SceneObject transform, List<SortGroup> groups)
    {
        groups.Clear();
        for (var it = transform; it != null; it = it.Parent)
            if (it.IsActive && it.Get<SortGroup>() is { } group)
                groups.Add(group);
        groups.Reverse();
    }
}
