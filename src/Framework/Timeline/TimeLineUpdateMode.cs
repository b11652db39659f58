namespace Quarn.Core.Asyncs;

/// <summary>When posted work is done: with the frame's callbacks, with the physics steps or late in the frame.</summary>
public enum TimeLineUpdateMode { Default, Fixed, Late }
