namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class IntValue : Asset
{
    [FromScene] public int value;
}
