using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Lands on a tooth with a splash, and is gone.</summary>
public sealed class BacteriaSuicideBehaviour : BacteriaBehaviour
{
    [FromScene] public AudioModel[] suicideSound = [];

    protected override AsyncState Run() => Chain().AddAction(() =>
    {
        Play(suicideSound);
        PlayFx(_bacteria.Front);
        _bacteria.fxPool.DoDecal(_bacteriaTransform.Position);
    });
}
