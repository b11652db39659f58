namespace Zuraverov.Tutorials.Finger.States;

/// <param name="loopCount">After so many taps the hint ends; a negative count has no end.</param>
public sealed record TapArgs(SceneObject transform, int loopCount);

/// <inheritdoc cref="TapArgs"/>
public sealed record TapUIArgs(SceneObject transform, Button button, int loopCount);

/// <inheritdoc cref="TapArgs"/>
public sealed record TapActionArgs(SceneObject transform, Action onClick, int loopCount);
