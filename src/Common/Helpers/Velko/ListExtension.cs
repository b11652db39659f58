using Quarn.Core;

namespace Velko.Collections;

/// <summary>What Quarn.Core.Collections lacks.</summary>
public static class ListExtension
{
    /// <summary>Only the places in the range get new items, drawn from all before its end.</summary>
    public static void Shuffle<T>(this IList<T> list, RangeInteger range)
    {
        for (int n = range.max; n > range.min; n--)
        {
            int k = Dice.Int(0, n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }

    public static void Swap<T>(this T[] arr, int i0, int i1) => (arr[i0], arr[i1]) = (arr[i1], arr[i0]);

    /// <summary>Fills `result` with the array in every order.</summary>
    public static void PermuteAll<T>(this T[] arr, List<T[]> result)
    {
        result.Clear();
        if (arr.Length > 0)
            Permute(arr, 0, result);
    }

    private static void Permute<T>(T[] arr, int k, List<T[]> result)
    {
        if (k == arr.Length - 1)
        {
            result.Add([.. arr]);
            return;
        }
        for (int a = k; a < arr.Length; a++)
        {
            arr.Swap(k, a);
            Permute(arr, k + 1, result);
            arr.Swap(k, a);
        }
    }
}
