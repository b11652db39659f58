/*
 * Asks its filters in order and stops at the first that allows the entry; an empty list allows
 * nothing.
 */
namespace Utils.Motions.Core;

/// <summary>What any of these allows.</summary>
public class MotionEntriesFilterCollection : MotionEntriesFilterBase
{
    [FromScene] public MotionEntriesFilterBase[] filters = [];

    public override bool AllowMotion(MotionEntry entry) => filters.Any(filter => filter.AllowMotion(entry));
}
