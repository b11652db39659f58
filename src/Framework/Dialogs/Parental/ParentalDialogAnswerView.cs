using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental.Data;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs.Parental;

public sealed class ParentalDialogAnswerView : Component
{
    [FromScene] private Text _answerText;
    [FromScene] private DialogButton _answerButton;
    [FromScene] private BoolAnimator _animator;

    public event Action<ParentalDialogAnswerView>? AnswerClick;

    public ParentalAnswer ParentalAnswer { get; private set; } = new();

    public void SetAnswer(ParentalAnswer answer)
    {
        ParentalAnswer = answer;
        _answerText.Value = Object.Name = answer.Answer;
    }

    /// <summary>After a delay; a later call takes the place of one that still waits.</summary>
    public void SetVisible(float delay, bool value) => Object.Promise(SetVisibleAsync, delay, value);

    /// <summary>Into the gap of the sum, where the whole sum takes its place.</summary>
    public void FlyTo(SceneObject gap, float seconds)
    {
        var flight = Tween.Move(_answerButton.Object, gap.Position, seconds).Unscaled();
        flight.Completed += () => _answerButton.Object.Active = false;
    }

    protected override void OnCreated() => _answerButton.Click += () => AnswerClick?.Invoke(this);

    private async Promise SetVisibleAsync(float delay, bool value)
    {
        await Timeline.Delay(delay, unscaled: true);
        _animator.SetValue(value);
    }
}
