namespace Utils.Movers.Core.CameraMove;

/// <summary>What moves the client: nothing, fingers, a set position, a finger that only seems to be there.</summary>
public enum MoverMode { None, Motions, Manual, Emulator }
