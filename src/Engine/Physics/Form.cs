using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A collider's shape in the physics world.</summary>
internal sealed class Form(Collider collider, RigidBodyShape shape, Vector3 center, JMatrix turn) : TransformedShape(shape, (JVector)center, turn)
{
    public Collider Collider { get; } = collider;
}
