namespace Utils.Core;

/// <summary>What the parts of an interaction share, found by type.</summary>
public class Services
{
    private readonly Dictionary<Type, object?> _services = [];

    public Services Register<T>(object? service)
    {
        _services[typeof(T)] = service;
        return this;
    }

    /// <summary>The place in the order stays.</summary>
    public Services Remove<T>() => Register<T>(null);

    /// <exception cref="KeyNotFoundException">Nothing was ever registered as exactly this type.</exception>
    public T? Locate<T>() => (T?)_services[typeof(T)];

    /// <summary>The first that is a T, whatever it was registered as.</summary>
    public T? GetService<T>() => _services.Values.OfType<T>().FirstOrDefault();

    public T[] GetServices<T>() => [.. _services.Values.OfType<T>()];

    /// <summary>The same services in a locator of its own.</summary>
    public Services Clone()
    {
        var clone = new Services();
        foreach (var (type, service) in _services)
            clone._services[type] = service;
        return clone;
    }
}
