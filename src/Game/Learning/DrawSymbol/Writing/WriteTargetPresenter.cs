using Quarn.Core.Asyncs;
using QuarnGeometry;

namespace Quarn.Game.LearnWrite;

/// <summary>Lets the child write one stroke after the other, in the order in which they stand below the letter.</summary>
public sealed class WriteTargetPresenter
{
    private readonly WriteTargetView _view;
    private readonly WriteTargetAnimator? _animator;

    public WriteTargetPresenter(WriteTargetView view)
    {
        _view = view;
        _animator = view.Object.Get<WriteTargetAnimator>();
        foreach (var part in Parts())
            part.Object.Get<SplineSlider>()!.OnUpdateAmount += _ => UpdateSlider?.Invoke();
    }

    /// <summary>Some stroke has grown or shrunk.</summary>
    public event Action? UpdateSlider;

    /// <summary>A stroke is done; tells whether it was the last.</summary>
    public event Action<bool>? CompletePart;

    /// <summary>A stroke can be written now. The source knows how far the child has come.</summary>
    public event Action<QuarnSpline, ISplineAmountSource>? StartPart;

    public Promise Show() => _animator == null ? Promise.Completed : _animator.Show();

    public Promise Hide() => _animator == null ? Promise.Completed : _animator.Hide();

    public Promise Finish() => _animator == null ? Promise.Completed : _animator.Finish();

    public int GetLinesCount() => Parts().Count;

    public async Promise RunScenarioByParts()
    {
        var parts = Parts();
        foreach (var part in parts)
        {
            var presenter = part.Presenter;
            await presenter.Animator.Show();
            StartPart?.Invoke(part.Object.Get<SplineSlider>()!.GetSpline(), presenter);
            await presenter.Completion;
            CompletePart?.Invoke(part == parts[^1]);
            await presenter.Animator.Finish();
        }
    }

    private List<WriteTargetPartView> Parts() => _view.Object.FindAll<WriteTargetPartView>();
}
