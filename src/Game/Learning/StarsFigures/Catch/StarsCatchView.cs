using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

/// <summary>The star that the catcher shows when it has got its task.</summary>
public sealed class StarsCatchView : Component
{
    [FromScene] private StarView _starView;

    public StarView StarView => _starView;
}
