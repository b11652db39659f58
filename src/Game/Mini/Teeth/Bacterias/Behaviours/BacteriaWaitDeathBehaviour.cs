using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Stays until it is caught.</summary>
public sealed class BacteriaWaitDeathBehaviour : BacteriaBehaviour
{
    protected override AsyncState Run() => Chain().AddNever();
}
