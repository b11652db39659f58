namespace Engine;

/// <summary>A mistake in a data file; the message begins with its place.</summary>
internal sealed class DataException(string message, Exception? inner = null) : Exception(message, inner)
{
    /// <summary>An object is missing. In a template it may be one of the scene into which the template is copied.</summary>
    public bool MayComeLater { get; init; }
}
