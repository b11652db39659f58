namespace Quarn.Bootstrap.Dialogs;

/// <summary>Closes the gate for parents when the scene in which it was passed ends.</summary>
public sealed class ParentalSceneUnLock : Component
{
    private ParentalUnLock? _unLock;

    public static void CreateParentalSceneUnLock(ParentalUnLock unLock)
    {
        var it = new SceneObject(nameof(ParentalSceneUnLock)).Add<ParentalSceneUnLock>();
        it._unLock = unLock;
        unLock.Disposing += it.Object.Destroy;
    }

    protected override void OnDestroyed() => _unLock?.Dispose();
}
