using Quarn.Core.Asyncs;
using QuarnGeometry;

namespace Quarn.Game.LearnWrite;

/// <summary>Knows how far a stroke is written, and when it was done for the first time.</summary>
public sealed class WriteTargetPartPresenter : ISplineAmountSource
{
    private readonly PromiseCompletionSource _complete = new();
    private readonly SplineSlider _slider;

    public WriteTargetPartPresenter(WriteTargetPartView view, SplineSlider slider)
    {
        Animator = view.Object.Get<WriteTargetPartAnimator>()!;
        _slider = slider;
        _slider.OnUpdateAmount += UpdateAmountHandler;
    }

    public WriteTargetPartAnimator Animator { get; }

    public float SplineAmount { get; private set; }

    /// <summary>The stroke has been written to its end.</summary>
    public Promise Completion => _complete.promise;

    private void UpdateAmountHandler(float amount)
    {
        SplineAmount = amount;
        if (amount < 1)
            return;
        _slider.OnUpdateAmount -= UpdateAmountHandler;
        _complete.SetResult();
    }
}
