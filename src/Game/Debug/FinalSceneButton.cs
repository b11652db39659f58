using MetaGame;
using Quarn.Controls.Layout;
using Zuraverov.Config.UserObjects;

namespace Zuraverov.Common;

/// <summary>Goes home. The next visit begins with the feast for which all has to be won.</summary>
[OwnScenesOnly]
public sealed class FinalSceneButton : Component
{
    [FromScene] public LayoutRectPointerEvents button;
    [Inject] private ZuraVerovItemsUserObject _itemsUserObject;
    [Inject] private ScenesSwitcher _scenesSwitcher;

    protected override void OnCreated() => button.Click += _ =>
    {
        _itemsUserObject.SetShowGameEndScene();
        _scenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs);
    };
}
