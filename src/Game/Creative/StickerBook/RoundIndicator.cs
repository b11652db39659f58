using Quarn.Game.LearnWrite;

namespace CreativeGames.Games.StickerBook;

/// <summary>How full the book is.</summary>
public sealed class RoundIndicator : Component
{
    [FromScene] private Text _counter;
    [FromScene] private SplineMeshAmountBase _spline;

    public void Show(int count, int max)
    {
        _counter.Value = $"{count} / {max}";
        _spline.FinishAmount = (float)count / Math.Max(max, 1);
    }
}
