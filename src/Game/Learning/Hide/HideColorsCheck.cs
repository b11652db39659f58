namespace RodIroze.Games.Hide;

public sealed class HideColorsCheck : HideLettersCheck
{
    protected override string? FaultOf(string[] fireflies) =>
        fireflies.Except(Colors).FirstOrDefault() is { } unknown ? $"no firefly is '{unknown}'" : null;
}
