namespace Engine;

/// <summary>States with their clips, and when one leads to the next. Many animators share one.</summary>
public class Machine : Asset
{
    internal static readonly Machine Empty = new([], [new MachineLayer("Base", 1, [new ClipState("", "Base.")], [])], []);

    internal Machine(Parameter[] parameters, MachineLayer[] layers, TrackTarget[] targets)
    {
        Parameters = parameters;
        Layers = layers;
        Targets = targets;
    }

    internal Parameter[] Parameters { get; }

    internal MachineLayer[] Layers { get; }

    /// <summary>All that any of its clips drives.</summary>
    internal TrackTarget[] Targets { get; }
}
