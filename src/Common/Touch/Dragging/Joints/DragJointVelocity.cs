using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Gives a free body the speed that takes it to the target, so that it still pushes others and flies on when let go.</summary>
public class DragJointVelocity(LerpMoveService service, ILerpClientVelocity client) : DragJointBase<Vector3>(client.lerpPosition), IDragJoint
{
    public override void Remove() => RemoveJoint();

    protected override LerpJointBase<Vector3> AddJoint(ILerpClient<Vector3> target) => service.AddJoint(client, target);
}
