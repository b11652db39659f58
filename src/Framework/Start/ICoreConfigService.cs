namespace Quarn.Core.Config;

public interface ICoreConfigService
{
    CoreConfigStatus Status { get; }

    /// <summary>The built-in copy until a load has ended.</summary>
    CoreConfigData Config { get; }

    CoreConfigPrivateData PrivateConfig { get; }
}
