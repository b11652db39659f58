namespace RodIroze.Games.Hide;

public sealed class HideLetterScenario : HideScenario
{
    [Inject] private HideTask _task;
    [Inject] private HideLetterTaskBuilder _taskBuilder;

    public override void OnInit() => _taskBuilder.BuildTask(Args, _task);
}
