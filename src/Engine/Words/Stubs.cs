namespace Engine;

public static class Terms
{
    public static string Code { get => throw new NotImplementedException(); set { } }
    public static string Language { get => throw new NotImplementedException(); set { } }
    public static IReadOnlyList<string> Languages { get => throw new NotImplementedException(); }
    public static event Action? Changed { add { } remove { } }
    public static string? Text(string term) => throw new NotImplementedException();
    public static T? Asset<T>(string term) where T : EngineObject => throw new NotImplementedException();
}

public record struct Term(string Name)
{
    public string? Text { get => throw new NotImplementedException(); }
}

public class TermLabel : Component
{
    public Term Term { get => throw new NotImplementedException(); set { } }
    public string? Pending { get => throw new NotImplementedException(); set { } }
    public event Action? Translating { add { } remove { } }
    public void Refresh() { }
}
