/*
 * Plays a single shake, not a looping one, so that the chain can come to its end.
 */
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Trembles with laughter.</summary>
public sealed class BacteriaShakeBehaviour : BacteriaBehaviour
{
    [FromScene] public ShakeConfig shakeConfig = new();

    protected override AsyncState Run() => Chain().AddTween(() => shakeConfig.ShakeTween(_bacteriaTransform, loop: false));
}
