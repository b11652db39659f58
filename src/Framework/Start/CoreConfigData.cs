namespace Quarn.Core.Config;

/// <summary>The document that can change without a new build. Nothing in the game depends on it yet.</summary>
public class CoreConfigData;
