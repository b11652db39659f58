using MetaGame;
using Quarn.Controls.Layout;

namespace GamesStartScene;

/// <summary>Switches the touch input of the scene's layout. Exit menus and dialogs have a raycaster of their own and go on.</summary>
public sealed class InteractionService : Component
{
    [FromScene] private LayoutSystemRaycaster _raycaster;
    [Inject] private TransitionsService _transitions;

    public void SetInteraction(bool value)
    {
        _raycaster.Enabled = value;
        // Who can tap again has gone nowhere, and the next cover shows another house, or none.
        if (value)
            _transitions.Sign = null;
    }
}
