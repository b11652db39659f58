namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class ColorValue : Asset
{
    [FromScene] public Color value = new(1, 1, 1);
}
