using Quarn.Bootstrap.Dialogs;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap;

/// <summary>The way to everything that is for parents only.</summary>
public interface IParentalGateService
{
    /// <summary>Go on only with the result Success, and dispose it afterwards, so that the next time asks again.</summary>
    Promise<ParentalUnLock> UnlockParental();
}
