namespace Velko.Asyncs.Internal;

/// <summary>Chains that are paused and ended together.</summary>
[Flags]
public enum AsyncLayer { None, Loading = 1, CutScene = 2, Game = 4 }
