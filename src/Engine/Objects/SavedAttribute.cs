namespace Engine;

/// <summary>This field goes into save files.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class SavedAttribute : Attribute;
