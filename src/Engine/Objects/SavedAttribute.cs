namespace Engine;

/// <summary>This field goes into save files.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class SavedAttribute : Attribute
{
    /// <summary>The name under which older versions have saved it.</summary>
    public string? Before { get; set; }
}
