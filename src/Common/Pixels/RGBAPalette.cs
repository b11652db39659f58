using Quarn.Fx.Sprites;

namespace Quarn.Game.Coloring.Core;

/// <summary>The colours of a picture, the most frequent first.</summary>
public sealed class RGBAPalette
{
    private readonly List<RGBAPaletteColor> _sortedColors = [];
    private readonly Dictionary<uint, RGBAPaletteColor> _allColors = [];

    public int Count => _sortedColors.Count;

    public void Load(IEnumerable<RGBAColor> colors)
    {
        _allColors.Clear();
        foreach (var color in colors)
        {
            if (!_allColors.TryGetValue(color.Value, out var known))
                _allColors[color.Value] = known = new RGBAPaletteColor(color);
            known.Count++;
        }
        _sortedColors.Clear();
        _sortedColors.AddRange(_allColors.Values.OrderByDescending(color => color.Count));
        for (int i = 0; i < _sortedColors.Count; i++)
            _sortedColors[i].Index = i;
    }

    public void AddColor(RGBAColor color)
    {
        var added = new RGBAPaletteColor(color) { Index = Count };
        if (_allColors.TryAdd(color.Value, added))
            _sortedColors.Add(added);
    }

    /// <summary>Only so many stay.</summary>
    public void Truncate(int count)
    {
        foreach (var color in _sortedColors.Skip(count))
            _allColors.Remove(color.Color.Value);
        if (count < Count)
            _sortedColors.RemoveRange(count, Count - count);
    }

    public RGBAPaletteColor? GetColor(uint value) => _allColors.GetValueOrDefault(value);

    public RGBAPaletteColor? GetColor(int index) => index < 0 ? null : _sortedColors[index];

    /// <summary>Each colour gets the nearest one of another palette in its place, if there is one in this range.</summary>
    public void SetReplaces(RGBAPalette palette, float range)
    {
        foreach (var color in _sortedColors)
            color.Replace = palette.FindClosestColor(color.Color, range);
    }

    public RGBAPaletteColor? FindClosestColor(RGBAColor color, float range)
    {
        RGBAPaletteColor? closest = null;
        float least = range * range;
        foreach (var other in _sortedColors)
        {
            float distance = RGBAColor.DistanceSqr(color, other.Color);
            if (distance <= least)
                (closest, least) = (other, distance);
        }
        return closest;
    }

    /// <summary>A sheet of its colours to look at, row by row from the top. The last one fills what is left.</summary>
    /// <param name="sizeX">Of each colour, in pixels.</param>
    public RGBAImage GetImage(int countX, int countY, int sizeX, int sizeY, IReadOnlyCollection<uint> ignoreList)
    {
        var colors = _sortedColors.Select(color => color.Color).Where(color => !ignoreList.Contains(color.Value)).ToList();
        var image = new RGBAImage(countX * sizeX, countY * sizeY);
        for (int i = 0; i < image.Pixels.Length && colors.Count > 0; i++)
        {
            int column = i % image.Width / sizeX, row = (image.Height - 1 - i / image.Width) / sizeY;
            image.Pixels[i] = colors[Math.Min(row * countX + column, colors.Count - 1)].ToColor();
        }
        return image;
    }
}
