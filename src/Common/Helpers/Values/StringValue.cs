namespace Velko;

/// <summary>One value that several data files share by name.</summary>
public class StringValue : Asset
{
    [FromScene] public string? value;
}
