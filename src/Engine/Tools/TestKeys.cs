namespace Engine;

/// <summary>Letters with which developers try something out. Builds for players know none.</summary>
public static class TestKeys
{
    public static event Action<char>? Pressed;

    internal static void Press(char letter) => Pressed?.Invoke(letter);

    internal static void Reset() => Pressed = null;
}
