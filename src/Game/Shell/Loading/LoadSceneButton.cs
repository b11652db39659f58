using Velko.LoadSystem;

namespace ScenesLoading;

public sealed class LoadSceneButton : Component
{
    [FromScene] private Button _button;
    [FromScene] private LoadingType loadingType;
    [FromScene] private string scene = "";
    [Inject] private LoadControllerBase _loadController;

    protected override void OnCreated() => _button.Click += () => _loadController.LoadScene(scene, loadingType);
}
