/*
 * Moves the bacterium to the hidden spot of the place last reported, and makes it immortal only
 * after the move. ReportEvent has to come before the run.
 */
using MiniGames.Core;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Ducks behind its tooth, where nothing can hit it.</summary>
public sealed class HiddingBossHideBehaviour : BacteriaBehaviour, IEventListener<SpawnPlace>
{
    [FromScene] public float duration = 0.5f;
    private SpawnPlace _place;

    public void ReportEvent(SpawnPlace args) => _place = args;

    protected override AsyncState Run() => Chain()
        .AddTween(() => _place.Hide(_bacteriaTransform, duration))
        .AddAction(() => _bacteria.SetImmortal(true));
}
