namespace RodIroze.Games.Puzzle;

/// <summary>The open place of a piece on the board.</summary>
public sealed class DropPart : Component
{
    [FromScene] private Picture _outline;
    [FromScene] private Picture _hint;
    [FromScene] private Particles _particles;
    [FromScene] private Animator _animator;

    public void Initialize(Sprite outline, Sprite hint) => (_outline.Sprite, _hint.Sprite) = (outline, hint);

    /// <summary>"This piece belongs here", while the child holds it.</summary>
    public void PlayHint(bool value) => _animator.Set("Hint", value);

    /// <summary>Its piece has come.</summary>
    public void Close()
    {
        _outline.Object.Active = false;
        _particles.Play();
    }
}
