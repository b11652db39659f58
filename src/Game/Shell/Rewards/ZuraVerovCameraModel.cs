using QuarnUser;

namespace Zuraverov.Config.UserObjects;

public sealed class ZuraVerovCameraModel : UserModel
{
    public Vector2 position;
}
