using Zuraverov.Config.UserObjects;

namespace GamesStartScene;

/// <summary>Tells in smaller menus how many things wait in the doll house.</summary>
public sealed class GiftBoxSubmenuCounter : Component
{
    [FromScene] private SceneObject _indicator;
    [FromScene] private Text _text;
    [Inject] private ZuraVerovItemsUserObject _zuraVerovItemsUserObject;

    protected override void OnStarted()
    {
        int count = _zuraVerovItemsUserObject.GetUntakenRewardCount();
        _indicator.Active = count > 0;
        _text.Value = $"+{count}";
    }
}
