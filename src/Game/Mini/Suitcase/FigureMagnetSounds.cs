using Quarn.Audio;

namespace MiniGames.Games.Suitcase;

public sealed class FigureMagnetSounds : Component
{
    [FromScene] private Sound? collision;
    [FromScene] private Sound? startMove;
    [FromScene] private Sound? finishMove;
    [Inject] private QuarnAudio _audio;

    public void Collision() => _audio.PlayFx(collision);

    public void StartMove() => _audio.PlayFx(startMove);

    public void FinishMove() => _audio.PlayFx(finishMove);
}
