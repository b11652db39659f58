namespace Quarn.Controls;

/// <summary>What controls can hang under: another control or the system.</summary>
public interface IControlsGroups
{
    void Add(Control control);

    void Remove(Control control);

    float AppliedBlend { get; }

    /// <summary>What belongs to this node and to no control below it.</summary>
    ControlsUpdate ControlsUpdate { get; }

    bool AppliedVisible { get; }

    bool AppliedInteractive { get; }

    /// <summary>Forgets all controls directly below.</summary>
    void Clear();

    /// <summary>The next pass tells even hidden parts their state.</summary>
    void ForceUpdate();
}
