namespace Utils.Motions.Core.PointClick;

/// <summary>What further clicks do while an action runs: start it again, don't reach the thing, or do all but start it again.</summary>
public enum MotionEntryAsyncActionMode { None, DisableMotions, IgnoreMotions }
