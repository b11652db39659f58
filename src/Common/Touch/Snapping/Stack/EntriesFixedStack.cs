using System.Diagnostics.CodeAnalysis;

namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A pile of fixed height over an array: the bottom first, no gaps.</summary>
public class EntriesFixedStack<T>(T?[] items) where T : class
{
    public T? this[int index] => items[index];

    /// <summary>Null when the pile is empty.</summary>
    public T? Top => Array.FindLast(items, item => item != null);

    private int Free => Array.IndexOf(items, null);

    public int IndexOf(T? entry) => Array.LastIndexOf(items, entry);

    public bool Contains([NotNullWhen(true)] T? value) => value != null && IndexOf(value) >= 0;

    public bool CanPush(T value) => Contains(value) || Free >= 0;

    /// <summary>To the top, also when it lies further down already.</summary>
    public void Add(T value)
    {
        Remove(value);
        if (Free >= 0)
            items[Free] = value;
    }

    /// <summary>Below all others.</summary>
    public void AddFirst(T value)
    {
        Remove(value);
        int free = Free;
        if (free < 0)
            return;
        Array.Copy(items, 0, items, 1, free);
        items[0] = value;
    }

    /// <summary>What lay on it sinks.</summary>
    public void Remove(T value)
    {
        int index = IndexOf(value);
        if (index < 0)
            return;
        Array.Copy(items, index + 1, items, index, items.Length - index - 1);
        items[^1] = null;
    }
}
