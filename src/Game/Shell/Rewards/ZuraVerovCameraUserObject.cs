using QuarnUser;

namespace Zuraverov.Config.UserObjects;

/// <summary>Remembers where the camera of the doll house stood.</summary>
public sealed class ZuraVerovCameraUserObject : LocalUserModel<ZuraVerovCameraModel>
{
    [FromScene] public SceneObject cameraTransform;

    protected override void DidLoad()
    {
        base.DidLoad();
        cameraTransform.Position = new Vector3(model.position, cameraTransform.Position.Z);
    }

    protected override void WillSave()
    {
        base.WillSave();
        model.position = new Vector2(cameraTransform.Position.X, cameraTransform.Position.Y);
    }
}
