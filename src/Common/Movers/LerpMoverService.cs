using Utils.Movers.Core.LerpMove.Internal;
using Utils.UpdateService;

namespace Utils.Movers.Core.LerpMove;

/// <summary>Moves each client a fixed share of the way to its target, again and again.</summary>
public class LerpMoverService : IUpdateListener
{
    private readonly List<LerpEntry> _entries = [];

    // New joints take a copy of these.
    public LerpConfig config = new();
    public VelocityJointConfig velocityJointConfig = new();
    public VelocityJointConfig agularVelocityJointConfig = new();

    /// <summary>Holds still until the target is moved.</summary>
    public LerpJoint<T> AddJoint<T>(ILerpClient<T> client) => AddJoint(client, new LerpClient<T>(client.lerpPosition));

    public LerpJoint<T> AddJoint<T>(ILerpClient<T> client, ILerpClient<T> target) => new(Add(new LerpEntry<T>(client, target, config)));

    public LerpJointVelocity AddVelocityJoint(ILerpClientVelocity client) => AddVelocityJoint(client, new LerpClient<Vector3>(client.lerpPosition));

    public LerpJointVelocity AddVelocityJoint(ILerpClientVelocity client, ILerpClient<Vector3> target) =>
        new(Add(new LerpEntryVelocity(client, target, velocityJointConfig)));

    public LerpJointAgularVelocity AddJoint(ILerpClientAgularVelocity client) => AddJoint(client, new LerpClient<Quaternion>(client.lerpPosition));

    public LerpJointAgularVelocity AddJoint(ILerpClientAgularVelocity client, ILerpClient<Quaternion> target) =>
        new(Add(new LerpEntryAgularVelocity(client, target, agularVelocityJointConfig)));

    public void Update(float dt) => Step(dt, fixedUpdate: false);

    public void FixedUpdate(float dt) => Step(dt, fixedUpdate: true);

    /// <summary>No joint reports an end.</summary>
    public void Clear() => _entries.Clear();

    private TEntry Add<TEntry>(TEntry entry) where TEntry : LerpEntry
    {
        _entries.RemoveAll(old => ReferenceEquals(old.clientInstance, entry.clientInstance));
        _entries.Add(entry);
        return entry;
    }

    private void Step(float dt, bool fixedUpdate)
    {
        for (int i = _entries.Count - 1; i >= 0; i--)
        {
            // A listener may have dropped others.
            if (i >= _entries.Count || _entries[i].fixedUpdate != fixedUpdate)
                continue;
            var entry = _entries[i];
            if (!entry.isTerminated)
                Move(entry, dt);
            if (!entry.isTerminated && !(entry.isRemoved && entry.isEqual))
                continue;
            // Another joint for the same client, added meanwhile, has taken its place silently.
            if (_entries.Remove(entry))
                entry.Finish();
        }
    }

    private static void Move(LerpEntry entry, float dt)
    {
        try
        {
            entry.Update(dt);
        }
        catch (Exception error)
        {
            Log.Error(error);
            entry.ReportException();
            entry.isRemoved = true;
            // A destroyed client never arrives.
            entry.isTerminated = error is GoneException;
        }
    }
}
