using System.Collections;

namespace Utils;

/// <summary>The nearest first.</summary>
public class RaycastHitComparer : IComparer, IComparer<Hit>
{
    public static readonly RaycastHitComparer instance = new();

    public int Compare(object? x, object? y) => Compare((Hit)x!, (Hit)y!);

    public int Compare(Hit x, Hit y) => x.Distance.CompareTo(y.Distance);
}
