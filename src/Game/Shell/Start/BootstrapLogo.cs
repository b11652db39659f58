namespace StartScene.Logo;

/// <summary>The game's name, letter by letter, and Bear behind the hill.</summary>
public sealed class BootstrapLogo : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _showVideoState = "ShowVideo";
    [FromScene] private string _hideState = "Hide";

    public void Play() => _animator.Play(_showVideoState);

    public void Hide() => _animator.Play(_hideState);
}
