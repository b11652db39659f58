namespace Utils.PointersEvents;

/// <summary>Which finger has which of the eight places.</summary>
public class PointersMap
{
    private readonly int?[] _map = new int?[PointerFilterHelper.allFilters.Length];

    /// <summary>None when all places are taken.</summary>
    public PointerFilter Map(int id)
    {
        int index = Array.IndexOf(_map, id);
        if (index < 0)
            index = Array.IndexOf(_map, null);
        if (index < 0)
            return PointerFilter.None;
        _map[index] = id;
        return PointerFilterHelper.allFilters[index];
    }

    public void Remove(int id)
    {
        int index = Array.IndexOf(_map, id);
        if (index >= 0)
            _map[index] = null;
    }

    public bool IsEmpty() => Array.TrueForAll(_map, id => id == null);

    public void Clear() => Array.Clear(_map);
}
