namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class Vector3Value : Asset
{
    [FromScene] public Vector3 value;
}
