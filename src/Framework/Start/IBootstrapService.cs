using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap;

public interface IBootstrapService
{
    /// <summary>Completes when the program has started up.</summary>
    Promise WaitInitialize();
}
