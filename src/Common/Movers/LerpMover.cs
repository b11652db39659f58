using Utils.UpdateService;

namespace Utils.Movers.Core.LerpMove;

/// <summary>The mover that all scenes share. A scene change empties it.</summary>
public static class LerpMover
{
    private static readonly LerpMoveService _service = new();

    public static IUpdateListener updateListener => _service;

    private static LerpMoveService Running
    {
        get
        {
            Updater.Start();
            return _service;
        }
    }

    public static LerpJoint<T> AddJoint<T>(ILerpClient<T> client) => Running.AddJoint(client);

    public static LerpJoint<T> AddJoint<T>(ILerpClient<T> client, ILerpClient<T> target) => Running.AddJoint(client, target);

    public static LerpJointVelocity AddJoint(ILerpClientVelocity client) => Running.AddJoint(client);

    public static LerpJointVelocity AddJoint(ILerpClientVelocity client, ILerpClient<Vector3> target) => Running.AddJoint(client, target);

    public static LerpJointAgularVelocity AddJoint(ILerpClientAgularVelocity client) => Running.AddJoint(client);

    public static LerpJointAgularVelocity AddJoint(ILerpClientAgularVelocity client, ILerpClient<Quaternion> target) => Running.AddJoint(client, target);

    public static void Clear() => _service.Clear();
}
