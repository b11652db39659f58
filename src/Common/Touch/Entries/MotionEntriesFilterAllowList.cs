namespace Utils.Motions.Core;

/// <summary>Only these; all while it is switched off.</summary>
public class MotionEntriesFilterAllowList : MotionEntriesFilterBase
{
    [FromScene] public MotionEntry[] allowMotions = [];

    public override bool AllowMotion(MotionEntry entry) => !Enabled || allowMotions.Contains(entry);
}
