namespace Utils.Motions.Core.DragDrop;

/// <summary>Shared by all things of a group, so that new limits count for all at once.</summary>
public interface IMotionLimitsReference
{
    MotionLimitsBase value { get; }
}

public class MotionLimitsReference : IMotionLimitsReference
{
    public required MotionLimitsBase value { get; set; }
}
