/*
 * Puts the bacterium at the hidden spot of the reported place, waits a random time, then moves it
 * into view.
 */
using MiniGames.Core;
using Quarn.Core;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Looks out from behind its tooth. Only now it can be hit.</summary>
public sealed class HiddingBossShowBehaviour : BacteriaBehaviour, IEventListener<SpawnPlace>
{
    /// <summary>Until then it waits.</summary>
    [FromScene] public RangeFloat timeout = new(0, 0.5f);
    [FromScene] public float duration = 1;
    [FromScene] public AudioModel[] startSound = [];
    private SpawnPlace _place;

    public void ReportEvent(SpawnPlace args) => _place = args;

    protected override AsyncState Run()
    {
        // These steps happen as soon as Run is called, ahead of the chain, so it is already hidden
        // and immortal during the wait.
        _place.Take(_bacteriaTransform);
        _bacteria.SetImmortal(true);
        Play(startSound);
        // It becomes mortal before the move, so a stroke counts while it is still coming out.
        return Chain()
            .AddTimeout(timeout.Random())
            .AddAction(() => _bacteria.SetImmortal(false))
            .AddTween(() => _place.Show(_bacteriaTransform, duration));
    }
}
