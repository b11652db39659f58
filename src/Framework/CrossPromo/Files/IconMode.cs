namespace Quarn.Core.CrossPromo;

/// <summary>What a tap on the icon opens; it also decides which programs the icon shows.</summary>
public enum IconMode { None, Apps, Offer }
