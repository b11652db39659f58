using Utils.Motions.Core.DragDrop.Snapping;

namespace Zuraverov.Common.Characters;

/// <summary>Where a friend's hat goes.</summary>
public sealed class HatSnappingPointRef : Component
{
    [FromScene] public DragSnappingPoint instance;
}
