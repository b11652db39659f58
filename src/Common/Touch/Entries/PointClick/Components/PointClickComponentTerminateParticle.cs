using Utils.PointersEvents;
using Utils.Spawn;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Ends the flight of the object beside it.</summary>
[Needs(typeof(GameObjectParticle))]
public class PointClickComponentTerminateParticle : PointClickReaction
{
    protected override void OnClick(PointerEvent e) => Object.Get<GameObjectParticle>()!.Terminate();
}
