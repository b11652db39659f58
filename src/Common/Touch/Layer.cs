namespace Utils;

/// <summary>The layers on which things can be met, as content/layers.yaml names them.</summary>
[Flags]
public enum Layer { None, IgnoreRaycast = 4, Room = 512, Characters = 1024, Dynamic = 2048, Static = 4096, Service = 8192, Restrictions = 16384 }
