using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows the name of one of our programs in the present language, else in another.</summary>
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
        _text.Value = Terms.Languages.Prepend(Terms.Language).Select(language => names.Get(appId, language)).FirstOrDefault(name => name.Length > 0, "");
    }
}
