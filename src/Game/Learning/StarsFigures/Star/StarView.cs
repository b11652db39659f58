namespace RodIroze.Games.StarsFigures.Star;

/// <summary>How a star looks.</summary>
public sealed class StarView : Component
{
    [FromScene] private string _id = "";
    [FromScene] private StarViewType _starViewType;
    [FromScene] private Text _text;
    [FromScene] private StarAnimator _starAnimator;
    [FromScene] private SceneObject? _tutorialTransform;

    public string Id => _id;

    public StarViewType StarViewType => _starViewType;

    public StarAnimator StarAnimator => _starAnimator;

    public void SetText(string text) => _text.Value = text;

    /// <summary>What the bright spot of the helping hand marks.</summary>
    public SceneObject GetTutorialTransform() => _tutorialTransform != null ? _tutorialTransform : Object;
}
