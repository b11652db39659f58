using System.Globalization;

namespace RodIroze.Games.StarsFigures;

/// <summary>How many stars are caught, and how many are wanted.</summary>
public sealed class StarsProgress : Component
{
    [FromScene] private Text _text;
    [FromScene] private bool _hideEmpty;
    [FromScene] private string _progressFormat = "{0}/{1}";
    /// <summary>One for each star that can be caught. Those that aren't wanted are not shown.</summary>
    [FromScene] private List<SceneObject> _places = [];

    public void SetProgress(int value, int max)
    {
        _text.Value = value == 0 && _hideEmpty ? "" : string.Format(CultureInfo.InvariantCulture, _progressFormat, value, max);
        for (int i = 0; i < _places.Count; i++)
            _places[i].Active = i < max;
    }
}
