namespace Quarn.Core.CrossPromo;

/// <summary>A corner of the main menu.</summary>
public enum IconLocation { None, LeftTop, LeftBottom, RightTop, RightBottom }
