using QuarnGeometry;
using QuarnGeometry.Core;
using Utils.Tutorial;

namespace MiniGames.Games.Suitcase;

/// <summary>Leads through the first suitcase, one figure after the other: the others sleep, and a hand shows the way. Later it helps whoever is stuck.</summary>
public sealed class SuitcaseTutorial : Component
{
    [FromScene] private SuitcaseMap tutorialLevel;
    [FromScene] private SplineTouchTutorial splineTutorial;
    [FromScene] private QuarnSpline _path;

    /// <summary>Of the hand, in units a second.</summary>
    [FromScene] private float _speed = 6;
    private SuitcaseLevel? _level;
    private bool _isGuided;

    public SuitcaseMap Map => tutorialLevel;

    public void StartTutorial(SuitcaseLevel level)
    {
        (_level, _isGuided) = (level, true);
        foreach (var slot in level.targetSlots)
            slot.onJudged += _ => ToNextTutorialStep();
        foreach (var figure in level.spawnedFigures)
            figure.allowDrag = false;
    }

    /// <summary>The next hollow that is empty has its turn.</summary>
    public void ToNextTutorialStep()
    {
        if (!_isGuided || _level == null)
            return;
        var next = _level.targetSlots.Find(slot => !slot.IsCorrect());
        foreach (var slot in _level.targetSlots)
            slot.correctFigure!.allowDrag = slot == next || slot.IsCorrect();
        if (next != null)
            Guide(_level, next);
        else
            Stop();
    }

    /// <summary>Shows the way of one figure until the child moves any.</summary>
    public void Help(SuitcaseLevel level)
    {
        if (level.targetSlots.Find(slot => !slot.IsCorrect()) is not { } slot)
            return;
        Guide(level, slot);
        foreach (var figure in level.spawnedFigures)
        {
            figure.onBeginDrag -= StopHelp;
            figure.onBeginDrag += StopHelp;
        }
    }

    public void Stop()
    {
        _isGuided = false;
        splineTutorial.StopTutorial();
        _level?.ShowWay(null);
        _level = null;
    }

    private void StopHelp(FigureMagnet sender)
    {
        if (!_isGuided)
            Stop();
    }

    private void Guide(SuitcaseLevel level, SuitcaseTargetSlot slot)
    {
        _level = level;
        var way = level.ShowWay(slot);
        splineTutorial.StopTutorial();
        if (way.Count < 2)
            return;
        _path.points = way.ConvertAll(place => new QuarnSplinePoint(place) { type = QuarnSplinePointType.None });
        splineTutorial.args.path = _path;
        splineTutorial.args.detail = 1;
        splineTutorial.args.duration = way.Zip(way.Skip(1), Vector3.Distance).Sum() / _speed;
        splineTutorial.StartTutorial();
    }
}
