using Velko.LoadSystem;

namespace ScenesLoading;

/// <summary>Leaves the scene for another one, if the child really wants to.</summary>
public sealed class ExitSceneAction : ExitActionBase
{
    [FromScene] private LoadingType loadingType;
    [FromScene] private string scene = "";
    [Inject] private LoadControllerBase _loadController;

    protected override void Exit() => _loadController.LoadScene(scene, loadingType);
}
