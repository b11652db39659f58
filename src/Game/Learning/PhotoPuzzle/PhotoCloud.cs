using Metagame.Audio;

namespace RodIroze.Games.PhotoPuzzle;

/// <summary>The ladybird's thought: the picture to build.</summary>
public sealed class PhotoCloud : Component
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private PhotoCloudConfig _photoCloudConfig;
    [FromScene] private string _showAnimationName = "Visible";
    [FromScene] private Animator _animator;
    [Inject] private AudioPhotoFxService _audioService;

    public Sprite Photo => _spriteRenderer.Sprite!;

    public void SetPhotoCloud(PhotoType type) => _spriteRenderer.Sprite = _photoCloudConfig.Clouds.First(cloud => cloud.Type == type).Sprite;

    public void Show(bool value)
    {
        _animator.Set(_showAnimationName, value);
        if (value)
            _audioService.PlayCloudSound();
    }
}
