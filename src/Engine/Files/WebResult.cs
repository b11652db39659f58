namespace Engine;

public enum WebResult
{
    Success = 1,

    /// <summary>No way to the server, or no answer in time.</summary>
    NoConnection,

    /// <summary>The server answered with an error status.</summary>
    Refused,

    /// <summary>The answer could not be taken.</summary>
    Unreadable,
}
