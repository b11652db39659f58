namespace Metagame.Tutorials.Events;

/// <summary>A hand shows what to tap.</summary>
/// <param name="Target">What to tap.</param>
/// <param name="MaskTarget">What the bright spot marks; none means the target.</param>
/// <param name="Scale">Size of the bright spot.</param>
/// <param name="Pause">Game time stands still until the hand goes.</param>
/// <param name="Partner">What belongs to the target: the hand taps both in turn.</param>
public sealed record TapTutorialEvent(
    SceneObject Target, SceneObject? MaskTarget = null, float Scale = 1, TutorialHandMode HandMode = TutorialHandMode.None, bool Pause = false,
    SceneObject? Partner = null);
