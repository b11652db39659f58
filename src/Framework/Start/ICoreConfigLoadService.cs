using Quarn.Core.Asyncs;

namespace Quarn.Core.Config;

public interface ICoreConfigLoadService
{
    Promise LoadConfigAsync();
}
