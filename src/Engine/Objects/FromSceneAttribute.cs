namespace Engine;

/// <summary>Scene, template and asset files set this field or property.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class FromSceneAttribute : Attribute;
