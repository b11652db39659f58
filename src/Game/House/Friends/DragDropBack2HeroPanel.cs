namespace Zuraverov.Common.Characters;

/// <summary>
/// The child may go on to another room while the friends' panel is open. Whoever is at home there is back by then, and whoever stays behind comes
/// into the panel. Whom the child has put there stays.
/// </summary>
public sealed class DragDropBack2HeroPanel : Component
{
    private Bounds _home;
    private bool _wasSeen;

    [FromScene] private HeroPanelStates _panel;
    [FromScene] private HeroPanelState _friend;

    protected override void OnStep()
    {
        if (!_panel.panelGrid.Contains(_friend.heroEntry))
            _home = Object.Get<Collider>()!.Bounds;
        bool isSeen = Calc.Sees(_panel.worldCamera.Frustum, _home);
        if (isSeen && !_wasSeen)
            _panel.SendBack(_friend);
        else if (!isSeen && _wasSeen && !_friend.heroEntry.isDrag)
            _panel.Call(_friend);
        _wasSeen = isSeen;
    }
}
