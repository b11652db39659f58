using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

/// <summary>Moves a value or a held body a share of the way in each frame.</summary>
public class DragJoint(LerpMoveService service, ILerpClient<Vector3> client) : DragJointBase<Vector3>(client.lerpPosition), IDragJoint
{
    public Vector3 clientPosition => client.lerpPosition;

    protected override LerpJointBase<Vector3> AddJoint(ILerpClient<Vector3> target) => service.AddJoint(client, target);
}
