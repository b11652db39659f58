namespace Zuraverov.Common.Bindings;

public enum StateIdentifierMode { None, ObjectName, ParentAndObject, CustomObject, CustomObjectAndObjectName, CustomId, CustomIdAndObjectName }

/// <summary>Gives an object another name in the saves of the house than its own.</summary>
public sealed class StateIdentifier : Component
{
    [FromScene] public StateIdentifierMode mode;
    [FromScene] public SceneObject? customObject;
    [FromScene] public string customId = "";

    public static string GetId(Component component) => component.Object.Get<StateIdentifier>() is { } own ? own.GetId() : component.Object.Name;

    public string GetId() => mode switch
    {
        StateIdentifierMode.None or StateIdentifierMode.ObjectName => Object.Name,
        StateIdentifierMode.ParentAndObject => $"{Object.Parent?.Name}.{Object.Name}",
        StateIdentifierMode.CustomObject => CustomName,
        StateIdentifierMode.CustomObjectAndObjectName => $"{CustomName}.{Object.Name}",
        StateIdentifierMode.CustomId => customId,
        StateIdentifierMode.CustomIdAndObjectName => customId + Object.Name,
        _ => throw new ArgumentOutOfRangeException(nameof(mode), mode, Object.Name),
    };

    private string CustomName
    {
        get
        {
            if (customObject == null)
                Log.Error("customObject == null", this);
            return customObject?.Name ?? "";
        }
    }
}
