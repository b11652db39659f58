using Utils.Motions.Core.DragDrop.Snapping.UpdateService;
using Zuraverov.Rooms;

namespace Zuraverov;

/// <summary>What the parts of the doll house may ask for.</summary>
public sealed class ZuraverovInstaller : Installer
{
    [FromScene] public SnappingUpdateService snappingUpdateService;
    [FromScene] private HouseRooms rooms;

    public override void InstallBindings()
    {
        Bind(snappingUpdateService);
        Bind(rooms);
    }
}
