using System.Globalization;

namespace RodIroze.Games.CatchFish;

/// <summary>How many fish are caught, and how many are wanted.</summary>
public sealed class CatchFishProgress : Component
{
    [FromScene] private Text _text;
    [FromScene] private string _progressFormat = "{0}/{1}";

    public void SetProgress(int value, int max) => _text.Value = string.Format(CultureInfo.InvariantCulture, _progressFormat, value, max);
}
