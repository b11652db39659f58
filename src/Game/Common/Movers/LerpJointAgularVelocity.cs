using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

public class LerpJointAgularVelocity(LerpEntryAgularVelocity entry) : LerpJointBase<Quaternion>(entry)
{
    private readonly LerpEntryAgularVelocity _entry = entry;

    public VelocityJointConfig config => _entry.config;

    public override ILerpClient<Quaternion> target => _entry.target;

    public override void Remove()
    {
        base.Remove();
        _entry.client.OnRemoveJoint();
    }

    public override void Terminate(TerminateFlags flags = TerminateFlags.None)
    {
        base.Terminate(flags);
        _entry.client.OnTerminateJoint();
        LimitVelocity(flags.HasFlag(TerminateFlags.ResetInertia) ? 0 : config.terminateVelocityLimit);
    }

    public void LimitVelocity(float limit) => _entry.client.lerpVelocity = VelocityLimit.Apply(_entry.client.lerpVelocity, limit);
}
