namespace Engine;

/// <summary>States of which one is current at a time. The first is the start; `Any` are exits from every state.</summary>
internal sealed record MachineLayer(string Name, float Weight, ClipState[] States, Exit[] Any);
