using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>All that parents may see of our other programs, at once: the offer, then the icon.</summary>
public sealed class CrossPromoScenario(ICrossPromoService crossPromoService)
{
    public async Promise RunCrossPromoScenario()
    {
        await crossPromoService.ShowOfferWindowAsync();
        crossPromoService.IconVisible = true;
    }
}
