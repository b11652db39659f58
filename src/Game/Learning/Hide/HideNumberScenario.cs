namespace RodIroze.Games.Hide;

public sealed class HideNumberScenario : HideScenario
{
    [Inject] private HideTask _task;
    [Inject] private HideNumberTaskBuilder _taskBuilder;

    public override void OnInit() => _taskBuilder.BuildTask(Args, _task);
}
