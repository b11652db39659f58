namespace MetaGame.Tutorials;

/// <param name="Mask">The picture whose shape stays bright; none means a round spot.</param>
/// <param name="Target">What the hand taps.</param>
/// <param name="Scale">Size of the bright shape.</param>
public readonly record struct AutoTapTutorialHandArgs(Picture? Mask, SceneObject Target, float Scale = 1);
