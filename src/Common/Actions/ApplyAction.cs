namespace CoreUtils.Core;

/// <summary>A step that scene files plug into timers, buttons and states.</summary>
public abstract class ApplyAction : Component
{
    public abstract void Apply();
}
