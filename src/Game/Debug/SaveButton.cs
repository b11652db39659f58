using Quarn.Controls.Layout;
using Zuraverov.Common.Bindings;
using Zuraverov.Config.UserObjects;

namespace Zuraverov.Common;

/// <summary>Saves the house as it stands.</summary>
public sealed class SaveButton : Component
{
    [FromScene] public LayoutRectPointerEvents button;
    [FromScene] public ItemsStateUserObject itemsStateUserObject;
    [FromScene] public ZuraVerovCameraUserObject cameraUserObject;

    protected override void OnCreated() => button.Click += _ =>
    {
        itemsStateUserObject.Save();
        cameraUserObject.Save();
    };
}
