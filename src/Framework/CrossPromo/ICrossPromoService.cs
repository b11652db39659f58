using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows parents our other programs. Nothing is shown or asked for while the settings name no server.</summary>
public interface ICrossPromoService
{
    bool IconVisible { get; set; }

    /// <summary>Called at every entry into the main menu.</summary>
    void Initialize();

    Promise RunMainMenuOfferScenario(bool showIcon);
}
