using Velko.Asyncs;
using Zuraverov.Common.SubGames;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>The camera is near the station for as long as the child likes.</summary>
public sealed class SubGameScenarioRailway : SubGameScenarioBase
{
    [FromScene] public RailwayTaskController taskController;

    protected override AsyncChain OnExecute() => Planner.Chain(Object).AddAction(taskController.Fetch).AddAction(AllowTutorials).AddNever();

    protected override AsyncState? ShowHand(VirtualFinger finger) => taskController.FindNext() is var (car, panel)
        ? finger.WaitDrag(new WaitDragArgs(car.Object, panel.snappingPoint.Object, car, WaitDragMode.DragStart))
        : null;
}
