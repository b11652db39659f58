namespace Quarn.Analytics.Internal;

public class AnalyticsEvent(string eventName) : IAnalyticsEvent
{
    public string eventName { get; } = eventName;

    public Dictionary<string, object?> parameters { get; } = [];

    public IAnalyticsEvent AddParam(string name, string? value) => Add(name, value);

    public IAnalyticsEvent AddParam(string name, int value) => Add(name, value);

    public IAnalyticsEvent AddParam(string name, float value) => Add(name, value);

    public IAnalyticsEvent AddParam(string name, decimal value) => Add(name, value);

    public IAnalyticsEvent AddParam(string name, bool value) => Add(name, value);

    /// <summary>T's default when the parameter is missing or of another type.</summary>
    public T? GetParam<T>(string name) => parameters.GetValueOrDefault(name) is T value ? value : default;

    public bool HasParam<T>(string name) => parameters.GetValueOrDefault(name) is T;

    public T? RemoveParam<T>(string name)
    {
        var value = GetParam<T>(name);
        if (HasParam<T>(name))
            parameters.Remove(name);
        return value;
    }

    private AnalyticsEvent Add(string name, object? value)
    {
        parameters.Add(name, value);
        return this;
    }
}
