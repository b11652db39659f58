namespace Quarn.Core.Asyncs.Internal;

internal enum TimeMode { None, Scaled, Unscaled, Frames }
