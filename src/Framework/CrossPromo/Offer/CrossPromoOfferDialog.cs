using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>Our other programs as large pages, which turn by themselves, by their arrows and under a finger.</summary>
public sealed class CrossPromoOfferDialog : Component, IDialogResult<CrossPromoOfferDialogResult>, IDialogEntered<CrossPromoAppsPayload>, IDraggable
{
    private readonly PromiseCompletionSource<CrossPromoOfferDialogResult> _completion = new();
    [FromScene] private DialogButton _closeButton;
    [FromScene] private DialogButton _playButton;
    [FromScene] private DialogButton _prevButton;
    [FromScene] private DialogButton _nextButton;
    [FromScene] private CrossPromoPagesView _pages;
    [FromScene] private CrossAppInfoView _info;
    [FromScene] private CrossPromoPagesIndicatorView _dots;
    [FromScene] private float _turnSeconds = 5;
    [FromScene] private float _speed = 10;
    // A share of half the screen's width.
    [FromScene] private float _shortestSwipe = 0.1f;
    private CrossPromoOfferModel _offerModel;
    private float _targetIndex;
    private float _startDragIndex;
    private Pointer? _finger;

    public void Entered(CrossPromoAppsPayload payload)
    {
        _targetIndex = payload.Index;
        _offerModel = new CrossPromoOfferModel(payload.Apps, payload.Index);
        bool isMany = payload.Apps.Length > 1;
        _prevButton.Object.Active = _nextButton.Object.Active = isMany;
        _dots.Create(isMany ? payload.Apps.Length : 0);
        Turn(0);
        Show();
    }

    public Promise<CrossPromoOfferDialogResult> WaitResult() => _completion.promise;

    public void Cancel() => Finish(DialogResult.Cancel);

    public void OnBeginDrag(Pointer pointer)
    {
        // A second finger changes nothing.
        if (_finger != null)
            return;
        _finger = pointer;
        Object.CancelPromise(AutoScrollTimer);
        _startDragIndex = _offerModel.Index;
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer == _finger)
            _targetIndex = _startDragIndex - Way(pointer);
    }

    public void OnEndDrag(Pointer pointer)
    {
        if (pointer != _finger)
            return;
        _finger = null;
        float way = Way(pointer);
        _targetIndex = MathF.Round(_startDragIndex - (MathF.Abs(way) > _shortestSwipe ? MathF.Sign(way) : 0));
        Turn(0);
    }

    protected override void OnCreated()
    {
        _closeButton.Click += Cancel;
        _playButton.Click += () => Finish(DialogResult.Ok);
        _prevButton.Click += () => Turn(-1);
        _nextButton.Click += () => Turn(1);
    }

    protected override void OnLateFrame()
    {
        _offerModel.Index += (_targetIndex - _offerModel.Index) * Math.Clamp(_speed * Clock.RealDelta, 0, 1);
        Show();
    }

    // Half the screen's width is a page.
    private static float Way(Pointer pointer) => (pointer.Position.X - pointer.Start.X) * 2 / Screen.Width;

    /// <summary>The next page comes by itself a while after the last turn.</summary>
    private void Turn(int pages)
    {
        _targetIndex += pages;
        Object.Promise(AutoScrollTimer);
    }

    private async Promise AutoScrollTimer()
    {
        while (true)
        {
            await Timeline.Delay(_turnSeconds, unscaled: true);
            _targetIndex++;
        }
    }

    private void Show()
    {
        _pages.Show(_offerModel);
        _info.Show(_offerModel.Apps[_offerModel.GetRoundIndex()]);
        _dots.Show(_offerModel.GetRoundIndex());
    }

    private void Finish(DialogResult result)
    {
        // The first answer counts.
        if (!_completion.promise.IsCompleted)
            _completion.SetResult(new CrossPromoOfferDialogResult(result, _offerModel.GetRoundIndex()));
    }
}
