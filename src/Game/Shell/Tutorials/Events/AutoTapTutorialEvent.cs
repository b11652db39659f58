namespace Metagame.Tutorials.Events;

/// <summary>A hand taps something in a menu, which then acts.</summary>
/// <param name="Target">What to tap.</param>
/// <param name="AutoTapAction">What the tap does.</param>
/// <param name="Scale">Size of the bright spot.</param>
/// <param name="Sprite">The picture whose shape stays bright; none means a round spot.</param>
/// <param name="Pause">Game time stands still until the hand goes.</param>
public sealed record AutoTapTutorialEvent(SceneObject Target, Action AutoTapAction, float Scale = 1, Picture? Sprite = null, bool Pause = false);
