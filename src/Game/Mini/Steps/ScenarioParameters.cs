namespace MiniGames.Core;

/// <summary>What the steps of one mini game tell each other, by name.</summary>
public sealed class ScenarioParameters
{
    private readonly Dictionary<string, object?> _params = [];

    public void SetParameter<T>(string name, T value) => _params[name] = value;

    /// <summary>The default also when something of another type stands under the name.</summary>
    public T GetParameter<T>(string name, T defaultValue) => _params.GetValueOrDefault(name) is T value ? value : defaultValue;

    public bool HasParameter(string name) => _params.ContainsKey(name);
}
