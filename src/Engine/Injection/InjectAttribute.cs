namespace Engine;

/// <summary>The container fills it before the creation callbacks: fields, properties, and methods of any name, which it calls.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public class InjectAttribute : Attribute
{
    public object? Key { get; set; }

    /// <summary>Stays as it is when nobody binds the type.</summary>
    public bool Optional { get; set; }
}
