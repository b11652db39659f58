using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Cross promotion switched off: it only counts how often the program was started, as its offers will depend on that.</summary>
public sealed class CrossPromoService : ICrossPromoService
{
    private CrossPromoPersistence? _persistence;

    public bool IconVisible { get; set; }

    public void Initialize()
    {
        if (_persistence != null)
            return;
        _persistence = CrossPromoPersistence.Load();
        _persistence.LaunchCounter++;
        _persistence.Save();
    }

    public Promise RunMainMenuOfferScenario(bool showIcon) => Promise.Completed;
}
