using Velko.SoundSystem;

namespace MiniGames.Games.Teeth;

/// <summary>A shelf that rises from below the picture.</summary>
public sealed class UIPanel : Component
{
    private Vector3 _originPosition;

    [FromScene] public float showDuration = 1;
    [FromScene] public float hideDuration = 0.5f;
    [FromScene] public AudioModel? showSound, hideSound;
    [FromScene] private float _height = 4;
    [Inject] private ISoundController _soundController;

    private Vector3 Hidden => _originPosition - Vector3.UnitY * _height;

    public Tween Show() => Tween.Line().Call(() => _soundController.Play(showSound)).Then(Tween.Move(Object, _originPosition, showDuration, local: true));

    public Tween Hide() => Tween.Line().Call(() => _soundController.Play(hideSound)).Then(Tween.Move(Object, Hidden, hideDuration, local: true));

    protected override void OnCreated()
    {
        _originPosition = Object.LocalPosition;
        Object.LocalPosition = Hidden;
    }
}
