using MetaGame;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using QuarnUser.UserSaves;
using StartScene;
using Utils.UI.Dialogs;

namespace GamesStartScene.Reward;

/// <summary>
/// Asks parents whether they like the program: yes leads to the page for ratings, no to a letter to us. Only grown-ups can answer.
/// Until one of them has answered, the question comes again.
/// </summary>
public sealed class RateUsWindow : Component
{
    [FromScene] private RateUsConfig _rateUsConfig;
    [FromScene] private RateUsWindowUserSave _userSave;
    [FromScene] private LayoutRectPointerEvents _yesButton;
    [FromScene] private LayoutRectPointerEvents _noButton;
    [FromScene] private LayoutRectPointerEvents _neverButton;
    [FromScene] private LayoutRectPointerEvents _closeButton;
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private FeedbackSender _feedback;
    [Inject] private InAppReviewConfig _inAppReview;
    [Inject] private FeedbackConfig _feedbackConfig;
    [Inject] private ParentalBox _parentalBox;
    private PromiseCompletionSource? _closing;

    public bool IsDue(int rewards)
    {
        if (!_inAppReview.IsReady || !_rateUsConfig.IsDue(rewards))
            return false;
        _userSave.Load();
        return !_userSave.userData.Rated;
    }

    /// <summary>Until it is closed.</summary>
    public async Promise Show()
    {
        _closing = new PromiseCompletionSource();
        _visibleAnimator.SetValue(true);
        await _closing.promise;
        await _visibleAnimator.SetValueAsync(false);
    }

    protected override void OnCreated()
    {
        _yesButton.Click += _ => Object.Promise(AnswerAsync, _inAppReview.RunReview);
        _noButton.Click += _ => Object.Promise(AnswerAsync, () => _feedback.WriteLetter().ToPromise());
        _neverButton.Click += _ => Object.Promise(AnswerAsync, () => Promise.Completed);
        _closeButton.Click += _ => Hide();
        if (!_feedbackConfig.IsReady)
            LeaveOutLetter();
    }

    // The yes takes the place of both.
    private void LeaveOutLetter()
    {
        _noButton.Object.Active = false;
        _yesButton.LayoutRect.AlignPosition = (_yesButton.LayoutRect.AlignPosition + _noButton.LayoutRect.AlignPosition) / 2;
    }

    // One flow for all: of two buttons tapped at once the later one asks for grown-ups, and not both.
    private async Promise AnswerAsync(Func<Promise> follow)
    {
        if (await _parentalBox.ShowDialog() != ParentalResult.Success)
            return;
        _userSave.SetRated();
        await follow();
        Hide();
    }

    private void Hide() => PromiseCompletionSource.SafeCompleteAndNull(ref _closing);
}
