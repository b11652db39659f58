namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class FloatValue : Asset
{
    [FromScene] public float value;
}
