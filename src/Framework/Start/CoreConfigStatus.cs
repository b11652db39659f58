namespace Quarn.Core.Config;

/// <summary>Where the configuration in use comes from.</summary>
public enum CoreConfigStatus
{
    None,
    Install,
    Cached,
    Remote,
}
