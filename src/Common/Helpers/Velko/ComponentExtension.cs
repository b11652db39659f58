namespace Velko;

public static class ComponentExtension
{
    public static bool HasComponents(this Component component, params Type[] types)
    {
        var parts = component.Object.GetAll<Component>();
        var missing = types.FirstOrDefault(type => !parts.Exists(type.IsInstanceOfType));
        if (missing != null)
            Log.Info($"Doesn't have {missing.FullName} component", component);
        return missing == null;
    }
}
