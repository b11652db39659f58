namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class Vector2Value : Asset
{
    [FromScene] public Vector2 value;
}
