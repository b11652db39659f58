using Quarn.Core;
using Quarn.Core.Asyncs;

namespace GamesStartScene;

/// <summary>The number at the gift box. It jumps to each new value.</summary>
public sealed class GiftBoxCounter : Component
{
    [FromScene] private BoolAnimator _animator;
    [FromScene] private Text _text;
    [FromScene] private string _format = "+{0}";
    [Inject] private GiftCountService _giftCountService;

    protected override void OnCreated() => _giftCountService.GiftCountRefreshed += Refresh;

    protected override void OnDestroyed() => _giftCountService.GiftCountRefreshed -= Refresh;

    private void Refresh(GiftCountArgs args)
    {
        Object.CancelPromise<int>(ShowAsync);
        if (args.Count < 1)
            _animator.SetValue(false);
        else
            Object.Promise(ShowAsync, args.Count);
    }

    private async Promise ShowAsync(int count)
    {
        if (_animator.boolValue)
            await _animator.SetValueAsync(false);
        _text.Value = string.Format(_format, count);
        await _animator.SetValueAsync(true);
    }
}
