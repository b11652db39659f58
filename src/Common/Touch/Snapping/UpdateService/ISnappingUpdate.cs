namespace Utils.Motions.Core.DragDrop.Snapping.UpdateService;

public interface ISnappingUpdate
{
    void SnappingFixedUpdate();

    void SnappingUpdate();
}

[Flags]
public enum SnappingUpdateMode { None, FrustumCulling = 1, FixedUpdate = 2, Update = 4 }

/// <summary>When the service looks which places the camera sees: never, when asked, in each physics step, in each frame too.</summary>
[Flags]
public enum FrustumCullingMode { None, Manual = 1, FixedUpdate = 2, Update = 3 }
