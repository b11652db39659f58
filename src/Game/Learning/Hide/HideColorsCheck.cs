using RodIroze.Games.CatchFish;

namespace RodIroze.Games.Hide;

public sealed class HideColorsCheck : HideLettersCheck
{
    protected override string? FaultOf(string[] fireflies) =>
        fireflies.Except(CatchFishCheck.Colors).FirstOrDefault() is { } unknown ? $"no firefly is '{unknown}'" : null;
}
