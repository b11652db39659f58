namespace Quarn.Core;

/// <summary>The name of a scene in a data file.</summary>
public sealed class SceneField
{
    public string? ScenePath { get; set; } = "";

    public bool isNull => string.IsNullOrEmpty(ScenePath);

    public static implicit operator string?(SceneField scene) => scene.ScenePath;

    /// <summary>How data files write it: the name alone.</summary>
    public static SceneField Parse(string text) => new() { ScenePath = text };
}
