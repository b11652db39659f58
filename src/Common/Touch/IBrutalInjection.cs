using Utils.Core;

namespace Utils.Motions;

/// <summary>Gets the scene's raycaster, camera and bindings while the scene is made touchable.</summary>
public interface IBrutalInjection
{
    void InjectBrutal(Services services);
}
