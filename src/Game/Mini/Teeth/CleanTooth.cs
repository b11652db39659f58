using Utils.Meshes.Paint;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth;

/// <summary>Sparkles as soon as hardly any dirt is left on it; nobody has to hunt for the last crumb.</summary>
public sealed class CleanTooth : Component
{
    [FromScene] private float _cleanLimit = 0.15f;
    [FromScene] private MeshPainter _dirt;
    [FromScene] private Particles _sparkle;
    [FromScene] private AudioModel? _sound;
    [Inject] private ISoundController _soundController;

    protected override void OnFrame()
    {
        if (_dirt.GetLevel() > _cleanLimit)
            return;
        _dirt.Clear();
        _sparkle.Play();
        _soundController.Play(_sound);
        Enabled = false;
    }
}
