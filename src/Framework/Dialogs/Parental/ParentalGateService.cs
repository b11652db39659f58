using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap;

public sealed class ParentalGateService(IBootstrapDialogService bootstrapUIService) : IParentalGateService
{
    public async Promise<ParentalUnLock> UnlockParental()
    {
        if (bootstrapUIService.IsParentalUnlock(ParentalMode.Always))
            return new ParentalUnLock(ParentalResult.Success);
        using var blackout = await bootstrapUIService.ShowBlackout().Held();
        return await bootstrapUIService.UnlockParentalDialog(ParentalMode.Always);
    }
}
