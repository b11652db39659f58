namespace Utils.Motions;

public interface IMotionInitStatus
{
    /// <summary>The scene is still being made touchable: what happens now is no deed of the child.</summary>
    bool isMotionInitializing { get; }
}
