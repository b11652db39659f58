using Quarn.Core;

namespace Utils.Tutorial;

public enum TutorialTransformMode
{
    /// <summary>The hand points at things of the game.</summary>
    World,

    /// <summary>It points at things of its own canvas.</summary>
    Canvas,
}

/// <summary>What a hand shows, again and again.</summary>
public abstract class TouchTutorialArgs
{
    /// <summary>Between two times.</summary>
    [FromScene] public float timeout = 1;

    /// <summary>Of the movement.</summary>
    [FromScene] public float duration = 1;
    [FromScene] public TutorialTransformMode mode;
}

public sealed class TouchTutorialPointClickArgs : TouchTutorialArgs
{
    [FromScene] public SceneObject target;
    [FromScene] public float clickTimeout = 0.3f;
}

public sealed class TouchTutorialDragDropArgs : TouchTutorialArgs
{
    [FromScene] public SceneObject start;
    [FromScene] public SceneObject finish;

    /// <summary>On its way the circle grows or shrinks to so many times its size: a wide one says that the place is wide.</summary>
    [FromScene] public float targetScale = 1;
    [FromScene] public float startTimeout = 0.3f;
    [FromScene] public float finishTimeout = 0.3f;
}

public sealed class TouchTutorialPathArgs : TouchTutorialArgs
{
    [FromScene] public SceneObject[] path = [];
    [FromScene] public float tension = 0.25f;
    [FromScene] public float startTimeout = 0.3f;
    [FromScene] public float finishTimeout = 0.3f;
}

public sealed class TouchTutorialSplineArgs : TouchTutorialArgs
{
    [FromScene] public QuarnGeometry.QuarnSpline path;
    [FromScene] public int detail = 16;
    [FromScene] public float startTimeout = 0.3f;
    [FromScene] public float finishTimeout = 0.3f;
}

/// <summary>Cuts through its target, from one offset to the other.</summary>
public sealed class TouchTutorialSlashArgs : TouchTutorialArgs
{
    /// <summary>A copy of it follows the hand.</summary>
    [FromScene] public Trail trail;
    [FromScene] public SceneObject target;
    [FromScene] public float tension = 0.5f;

    /// <summary>In degrees; drawn anew each time.</summary>
    [FromScene] public RangeFloat rotation;
    [FromScene] public Vector3 start;
    [FromScene] public Vector3 finish;
}
