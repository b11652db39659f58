using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>Praise for a child that has won everything there is.</summary>
public sealed class WellDoneWindow : Component
{
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private LayoutRectPointerEvents[] _continueButtons = [];
    private PromiseCompletionSource? _completion;

    public async Promise Show()
    {
        SetVisible(true);
        _completion = new PromiseCompletionSource();
        await _completion.promise;
        SetVisible(false);
    }

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);

    protected override void OnCreated()
    {
        foreach (var button in _continueButtons)
            button.Click += _ => PromiseCompletionSource.SafeCompleteAndNull(ref _completion);
    }
}
