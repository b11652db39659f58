using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Shows a text that came with the news. Until then, or without it, the text stays as it is.</summary>
public sealed class CrossPromoTextView : Component
{
    [FromScene] private string _key;
    [FromScene] private Text _text;
    [Inject] private CrossPromoLoadService _loadService;

    protected override void OnCreated() => Object.Promise(LoadAsync);

    private async Promise LoadAsync()
    {
        if (await _loadService.LoadText() is { } texts && texts.Get(_key, Terms.Language) is { Length: > 0 } text)
            _text.Value = text;
    }
}
