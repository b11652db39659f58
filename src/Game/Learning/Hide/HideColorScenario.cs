namespace RodIroze.Games.Hide;

public sealed class HideColorScenario : HideScenario
{
    [Inject] private HideTask _task;
    [Inject] private HideColorTaskBuilder _taskBuilder;

    public override void OnInit() => _taskBuilder.BuildTask(Args, _task);
}
