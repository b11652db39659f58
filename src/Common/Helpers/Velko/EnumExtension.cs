namespace Velko;

public static class EnumExtension
{
    /// <summary>The next declared value; after the last comes the first.</summary>
    public static T Next<T>(this T value) where T : struct, Enum
    {
        var values = Enum.GetValues<T>();
        return values[(Array.IndexOf(values, value) + 1) % values.Length];
    }
}
