namespace Utils.PointersEvents;

public static class PointerFilterHelper
{
    public static readonly PointerFilter[] allFilters =
        [PointerFilter.P1, PointerFilter.P2, PointerFilter.P3, PointerFilter.P4, PointerFilter.P5, PointerFilter.P6, PointerFilter.P7, PointerFilter.P8];

    internal static int Index(this PointerFilter pointer) => BitOperations.TrailingZeroCount((int)pointer);
}
