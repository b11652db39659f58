using QuarnUser;

namespace Zuraverov.Config.UserObjects;

/// <summary>Remembers where the camera of the doll house stood.</summary>
public sealed class ZuraVerovCameraUserObject : LocalUserModel<ZuraVerovCameraModel>
{
    private Vector3 _seen;
    private float _distance;
    private bool _hasMoved;

    [FromScene] public SceneObject cameraTransform;

    protected override void DidLoad()
    {
        base.DidLoad();
        cameraTransform.Position = new Vector3(model.position, cameraTransform.Position.Z);
    }

    protected override void WillSave()
    {
        base.WillSave();
        // Nearer, it looks at a small game, which the child finds closed next time.
        if (cameraTransform.Position.Z == _distance)
            model.position = new Vector2(cameraTransform.Position.X, cameraTransform.Position.Y);
    }

    protected override void OnStarted() => (_seen, _distance) = (cameraTransform.Position, cameraTransform.Position.Z);

    // As soon as it rests: the program may end at any moment.
    protected override void OnFrame()
    {
        bool isMoving = cameraTransform.Position != _seen;
        if (_hasMoved && !isMoving)
            Save();
        (_seen, _hasMoved) = (cameraTransform.Position, isMoving);
    }
}
