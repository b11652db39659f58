using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

public class LerpJoint<T>(LerpEntry<T> entry) : LerpJointBase<T>(entry)
{
    private readonly LerpEntry<T> _entry = entry;

    /// <summary>This joint's own.</summary>
    public LerpConfig config => _entry.config;

    public ILerpClient<T> client => _entry.client;

    public override ILerpClient<T> target => _entry.target;

    /// <summary>Puts the client onto the target at once.</summary>
    public void Apply() => _entry.Apply();
}
