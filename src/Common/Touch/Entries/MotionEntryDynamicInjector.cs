namespace Utils.Motions.Core;

/// <summary>Makes the thing beside it touchable when it comes into a running scene.</summary>
public class MotionEntryDynamicInjector : Component
{
    protected override void OnCreated()
    {
        if (Object.FindUp<MotionGroup>() is not { } group)
            Log.Error("no motion group in parents", this);
        else if (Object.Get<MotionEntry>() is { } entry)
            group.InjectEntry(entry);
    }
}
