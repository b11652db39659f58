namespace MiniGames.Games.Teeth;

/// <summary>The one whose teeth are brushed.</summary>
public sealed class Grubbit : Component
{
    [FromScene] public string openMouthName = "OpenMouth";
    [FromScene] public string keepRName = "KeepR";
    [FromScene] public string likeName = "Like";
    [FromScene] private Animator _animator;

    public void SetOpenMouth(bool value) => _animator.Set(openMouthName, value);

    /// <summary>Holds out its paw, or holds something in it.</summary>
    public void SetKeepR(bool value) => _animator.Set(keepRName, value);

    public void SetLike() => _animator.Trigger(likeName);
}
