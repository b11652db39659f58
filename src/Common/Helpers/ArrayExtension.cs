namespace Quarn.Core;

public static class ArrayExtension
{
    /// <summary>So many of the elements, by chance and each once at most.</summary>
    public static T[] GetRandomSubArray<T>(this T[] arr, int lengthOfSubArray)
    {
        var all = arr.ToList();
        all.Shuffle();
        return [.. all.Take(lengthOfSubArray)];
    }
}
