namespace CoreUtils.Core.Triggers;

/// <summary>Triggers that come together in one frame and mean something else then.</summary>
public class AnimatorTriggerMix
{
    public string replaceTrigger = "";
    public string[] triggers = [];

    /// <summary>In any order.</summary>
    public bool Compare(List<string>? value) => value?.Count == triggers.Length && value.All(triggers.Contains);
}
