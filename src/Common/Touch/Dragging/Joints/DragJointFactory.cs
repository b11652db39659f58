using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace Utils.Motions.Core.DragDrop;

public interface IDragJointFactory
{
    IDragJoint Create(Body rigidbody);

    IDragRotationJoint CreateRotation(Body rigidbody);
}

public class DragJointFactory(LerpMoveService service) : IDragJointFactory
{
    public IDragJoint Create(Body rigidbody) => rigidbody.Kinematic
        ? new DragJoint(service, new LerpClientRigidbody(rigidbody))
        : new DragJointVelocity(service, new LerpClientVelocityRigidbody(rigidbody));

    public IDragRotationJoint CreateRotation(Body rigidbody) => new DragJointRotation(service, new LerpClientRotationRigidbody(rigidbody));
}
