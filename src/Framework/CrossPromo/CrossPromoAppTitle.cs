using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows the name of one of our programs in the present language, else in English.</summary>
public sealed class CrossPromoAppTitle : Component
{
    [FromScene] private Text _text;
    [Inject] private CrossPromoLoadService _loadService;

    public void SetApp(string appId) => Object.Promise(LoadAsync, appId);

    private async Promise LoadAsync(string appId)
    {
        _text.Value = "";
        if (await _loadService.LoadNames() is not { } names)
            return;
        string name = names.Get(appId, Terms.Language);
        _text.Value = name.Length > 0 ? name : names.Get(appId, "English");
    }
}
