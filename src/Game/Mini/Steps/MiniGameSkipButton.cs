using MiniGames.Core;

namespace MiniGames.UI;

/// <summary>Skips the step that is under way. It is there only while that is possible.</summary>
public sealed class MiniGameSkipButton : Component
{
    [FromScene] private Button button;
    [FromScene] private float _seconds = 0.25f;
    [Inject] private GameScenarioExecutor _scenarioExecutor;
    private Tween? _tween;

    protected override void OnCreated()
    {
        _scenarioExecutor.onStartScenario += OnStartScenario;
        _scenarioExecutor.onFinishScenario += OnFinishScenario;
        button.Click += _scenarioExecutor.TerminateCurrentScenario;
        button.Interactive = false;
        button.Object.LocalScale = Vector3.Zero;
        // It may come in the middle of a step.
        Show(_scenarioExecutor.IsTerminable);
    }

    protected override void OnDestroyed()
    {
        _scenarioExecutor.onStartScenario -= OnStartScenario;
        _scenarioExecutor.onFinishScenario -= OnFinishScenario;
    }

    private void OnStartScenario(GameScenarioExecutor sender, ScenarioEventArgs e) =>
        Show(_scenarioExecutor.IsTerminable);

    private void OnFinishScenario(GameScenarioExecutor sender, ScenarioEventArgs e) => Show(false);

    private void Show(bool value)
    {
        if (button.Interactive == value)
            return;
        button.Interactive = value;
        _tween?.Kill();
        _tween = Tween.Scale(button.Object, value ? Vector3.One : Vector3.Zero, _seconds).By(value ? Ease.OutBack : Ease.InQuad).Unscaled();
    }
}
