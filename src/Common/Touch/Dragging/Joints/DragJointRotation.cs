using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

public class DragJointRotation(LerpMoveService service, ILerpClient<Quaternion> client) : DragJointBase<Quaternion>(client.lerpPosition), IDragRotationJoint
{
    public Quaternion clientPosition => client.lerpPosition;

    protected override LerpJointBase<Quaternion> AddJoint(ILerpClient<Quaternion> target) => service.AddJoint(client, target);
}
