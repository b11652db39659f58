using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Zuraverov.Common.SubGames;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>The camera is near the station for as long as the child likes.</summary>
public sealed class SubGameScenarioRailway : SubGameScenarioBase
{
    [FromScene] public RailwayTaskController taskController;

    /// <summary>Until a car that was flung out of sight comes back.</summary>
    [FromScene] private float _fetchSeconds = 1;

    protected override AsyncChain OnExecute() => Planner.Chain(Object).AddAction(AllowTutorials).AddPromise(PlayAsync);

    protected override AsyncState? ShowHand(VirtualFinger finger) => taskController.FindNext() is var (car, panel)
        ? finger.WaitDrag(new WaitDragArgs(car.Object, panel.snappingPoint.Object, car, WaitDragMode.DragStart))
        : null;

    protected override void OnStarted()
    {
        taskController.onComplete += () => Help.Answer(isRight: true);
        taskController.onFail += () => Help.Answer(isRight: false);
    }

    private async Promise PlayAsync()
    {
        while (true)
        {
            taskController.Fetch();
            await Timeline.Delay(_fetchSeconds);
        }
    }
}
