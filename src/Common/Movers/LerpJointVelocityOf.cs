using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

public abstract class LerpJointVelocity<T>(LerpEntryVelocity<T> entry) : LerpJointBase<T>(entry)
{
    private readonly LerpEntryVelocity<T> _entry = entry;

    public VelocityJointConfig config => _entry.config;

    public override ILerpClient<T> target => _entry.target;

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

    public void LimitVelocity(float limit) => _entry.SetVelocity(_entry.client.lerpVelocity, limit);
}
