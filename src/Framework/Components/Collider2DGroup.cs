namespace Quarn.Core;

/// <summary>Switches the touchable outlines at and below its object with itself.</summary>
public class Collider2DGroup : EnableGroup<Area>;
