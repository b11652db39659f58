using Metagame.Tutorials.Events;

namespace MetaGame.Tutorials;

public readonly record struct TapTutorialHandArgs(SceneObject Target, SceneObject MaskTarget, float Scale, TutorialHandMode HandMode, SceneObject? Partner);
