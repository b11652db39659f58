using Quarn.Bootstrap.Dialogs.Parental.Data;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs.Parental;

/// <summary>Asks sums until one is answered right or the dialog is closed.</summary>
public sealed class ParentalDialog : Component, IDialogResult<ParentalResult>, IDialogEntered<ParentalMode>
{
    private readonly PromiseCompletionSource<ParentalResult> _completion = new();
    [FromScene] private ParentalDialogView _view;
    [FromScene] private float _finishDelay = 0.1f;
    [Inject] private IParentalQuestionProvider _parentalQuestionProvider;
    private bool _isAnswered;

    public Promise<ParentalResult> WaitResult() => _completion.promise;

    public void Cancel() => Finish(ParentalResult.Close);

    public void Entered(ParentalMode payload) => Ask();

    protected override void OnCreated()
    {
        _view.CloseClick += Cancel;
        _view.AnswerClick += Check;
    }

    private void Ask() => _view.SetQuestion(_parentalQuestionProvider.GetParentalQuestion());

    private void Check(ParentalAnswer answer)
    {
        if (_isAnswered)
            return;
        _isAnswered = answer.IsCorrect;
        if (_isAnswered)
        {
            _view.RunCorrectAnimation();
            Object.Promise(SucceedAsync);
            return;
        }
        _view.RunFailAnimation();
        Ask();
    }

    private async Promise SucceedAsync()
    {
        await Timeline.Delay(_finishDelay, unscaled: true);
        Finish(ParentalResult.Success);
    }

    private void Finish(ParentalResult result)
    {
        // The first answer counts.
        if (!_completion.promise.IsCompleted)
            _completion.SetResult(result);
    }
}
