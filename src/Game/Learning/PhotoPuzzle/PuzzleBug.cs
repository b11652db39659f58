namespace RodIroze.Games.PhotoPuzzle;

/// <summary>The ladybird with the camera.</summary>
public sealed class PuzzleBug : Component
{
    [FromScene] private Animator _animator;

    /// <summary>Takes the photo.</summary>
    public void Correct() => _animator.Trigger("Correct");

    /// <summary>One more strip is right.</summary>
    public void Hop() => _animator.Trigger("Hop");
}
