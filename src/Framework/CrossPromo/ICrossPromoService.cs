using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows parents our other programs. Nothing is shown or asked for while the settings name no server.</summary>
public interface ICrossPromoService
{
    /// <summary>All off until they have come.</summary>
    CrossPromoSettings Settings { get; }

    bool IconVisible { get; set; }

    /// <summary>Called at every entry into the main menu.</summary>
    void Initialize();

    /// <summary>The offer, if it is due, and then the icon.</summary>
    Promise RunMainMenuOfferScenario(bool showIcon);

    /// <summary>Opens the offer for whoever asks, whether it is due or not.</summary>
    Promise ShowOfferWindowAsync();

    /// <summary>The same with the list.</summary>
    Promise ShowAppsWindowAsync();
}
