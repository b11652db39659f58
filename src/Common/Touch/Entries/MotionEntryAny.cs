namespace Utils.Motions.Core;

/// <summary>Hears everything from the touch to the release, wherever the finger goes.</summary>
public class MotionEntryAny : MotionEntry;
