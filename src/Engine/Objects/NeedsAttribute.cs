namespace Engine;

/// <summary>Components that are added with this one when its object has none.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class NeedsAttribute(params Type[] companions) : Attribute
{
    internal Type[] Companions => companions;
}
