namespace Utils.Motions;

/// <summary>Called when all things of its group are ready.</summary>
public interface IMotionEntryInit
{
    void MotionEntryInit();
}
