using Velko.SoundSystem;

namespace Zuraverov.Subgames.HillMontessori;

/// <summary>The queue on the wooden hill. Whoever comes back from a slide stands at its beginning and pushes the others on.</summary>
public sealed class HillMontessoriController : Component
{
    private readonly List<Vector3> _figurePositions = [];
    private readonly List<MontessoriFigureController> _waiting = [];

    /// <summary>In the order in which they stand.</summary>
    [FromScene] public MontessoriFigureController[] figureControllers = [];
    [FromScene] public AudioModel? groundSound;
    [Inject] private ISoundController _soundController;

    public void OnClick(int figureId)
    {
        if (_waiting.Find(figure => figure.id == figureId) is not { } figure)
            return;
        _waiting.Remove(figure);
        figure.Roll();
    }

    /// <summary>Of those in the queue that are won.</summary>
    public MontessoriFigureController? FindFirst() =>
        _waiting.Where(figure => figure.entry.isMotionAllowed).MinBy(figure => figure.currentPos);

    protected override void OnStarted()
    {
        foreach (var figure in figureControllers)
        {
            figure.currentPos = _waiting.Count;
            _waiting.Add(figure);
            _figurePositions.Add(figure.Object.LocalPosition);
            figure.onTake += it => _waiting.Remove(it);
            figure.onPushPosition += Return;
        }
    }

    private void Return(MontessoriFigureController figure)
    {
        if (groundSound != null)
            _soundController.Play(groundSound);
        if (At(0) is { } first)
            TryMoveToNext(1, first);
        _waiting.Add(figure);
        figure.MoveTo(_figurePositions[0]);
    }

    // Only as far as there is a gap.
    private bool TryMoveToNext(int place, MontessoriFigureController figure)
    {
        if (place >= _figurePositions.Count || At(place) is { } next && !TryMoveToNext(place + 1, next))
            return false;
        figure.currentPos = place;
        figure.MoveTo(_figurePositions[place]);
        return true;
    }

    private MontessoriFigureController? At(int place) => _waiting.Find(figure => figure.currentPos == place);
}
