using Metagame;
using Quarn.Core;
using Quarn.Core.App;

namespace MetaGame.DebugPanel;

/// <summary>Tools to try things out without playing for hours. Only builds for developers have them, once their code was typed.</summary>
[OwnScenesOnly]
public sealed class DebugPanelController : Component
{
    [FromScene] private SceneObject _debugButton;
    [FromScene] private BoolAnimator _debugPanel;
    [FromScene] private BuildInfo _buildInfo;
    [Inject] private UserInfoObject _userInfo;

    public void Show() => _debugPanel.SetValue(true);

    public void Hide() => _debugPanel.SetValue(false);

    protected override void OnCreated() => _debugButton.Active = _buildInfo.IsForDevelopers && _userInfo.model.debug;
}
