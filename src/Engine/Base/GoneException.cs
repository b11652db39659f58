namespace Engine;

/// <summary>A destroyed object was used after its last frame. The log takes it as the quiet end of a flow that woke too late.</summary>
public sealed class GoneException(string name) : InvalidOperationException($"'{name}' is destroyed");
