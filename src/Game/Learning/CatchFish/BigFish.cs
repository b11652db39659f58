namespace RodIroze.Games.CatchFish;

/// <summary>Shows what to catch: with a letter or number on its belly, or in the wanted colour.</summary>
public sealed class BigFish : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private SceneObject _rendererTransform;
    [FromScene] private Text _text;
    [FromScene] private List<CorrectColor> _fishViews;

    public void SetFish(string fishId, string text)
    {
        _text.Value = text;
        if (fishId == "")
            return;
        var view = _fishViews.Find(it => it.ColorId == fishId) ?? throw new KeyNotFoundException($"No big fish has the colour '{fishId}'");
        SceneObject.Copy(view, _rendererTransform);
    }

    public void Show() => _animator.Trigger("Show");

    /// <summary>The child has caught one like it.</summary>
    public void Nod() => _animator.Trigger("Nod");

    /// <summary>The child has tapped another one: "Look, like me!"</summary>
    public void Remind() => _animator.Trigger("Remind");

    /// <summary>The child has caught them all.</summary>
    public void Cheer() => _animator.Trigger("Cheer");
}
