namespace Utils.Motions.Core;

/// <summary>Beside a trigger: nothing behind it can be touched.</summary>
public class MotionEntryBlock : Component;
