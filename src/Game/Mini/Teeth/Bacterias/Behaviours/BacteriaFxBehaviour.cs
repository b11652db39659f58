using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Blows a raspberry at the child.</summary>
public sealed class BacteriaFxBehaviour : BacteriaBehaviour
{
    [FromScene] public AudioModel[] hitScreenSound = [];

    protected override AsyncState Run() => Chain().AddAction(() =>
    {
        PlayFx(_bacteria.Front);
        _bacteria.fxPool.Spray();
        Play(hitScreenSound);
    });
}
