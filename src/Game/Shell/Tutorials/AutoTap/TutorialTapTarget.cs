namespace MetaGame.Tutorials;

/// <summary>Where a demonstration taps, and which shape stays bright.</summary>
public sealed class TutorialTapTarget : Component
{
    [FromScene] private float _scale = 1;
    [FromScene] private Picture? _tapSprite;
    [FromScene] private SceneObject _tapTransform;

    public float Scale => _scale;

    public Picture? TapSprite => _tapSprite;

    public SceneObject TapTransform => _tapTransform;
}
