namespace Utils.PointersEvents;

/// <summary>Places for eight fingers. The first free one is taken.</summary>
[Flags]
public enum PointerFilter { None, P1 = 1, P2 = 2, P3 = 4, P4 = 8, P5 = 16, P6 = 32, P7 = 64, P8 = 128, All = 255 }
