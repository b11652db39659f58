namespace Engine;

/// <summary>A text that every language has its own words for.</summary>
public record struct Term(string Name)
{
    /// <summary>In the present language; none when it isn't translated.</summary>
    public readonly string? Text => string.IsNullOrEmpty(Name) ? null : Terms.Text(Name);
}
