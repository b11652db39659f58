using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>A bubble closes around it, to carry it off.</summary>
public sealed class BacteriaKilledBehaviour : BacteriaBehaviour
{
    [FromScene] public AudioModel[] killedSound = [];

    protected override AsyncState Run() => Chain().AddAction(() =>
    {
        Play(killedSound);
        _bacteria.Show(BacteriaMood.Dizzy);
        _bacteria.bubble.Active = true;
    });
}
