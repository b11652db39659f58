namespace Utils;

/// <summary>What a shaky value was on the whole, or how fast it changed.</summary>
public class Approximator
{
    private readonly List<Entry> _entries = [];

    public void AddEntry(float value, float time) => _entries.Add(new Entry(value, time));

    public void Clear() => _entries.Clear();

    /// <summary>The mean over time.</summary>
    public float Approximate(float defaultValue) => Mean(defaultValue, (a, b) =>
    {
        float seconds = b.time - a.time;
        return (seconds * (a.value + b.value) / 2, seconds);
    });

    /// <summary>The mean change a second. `weight` says how much each moment counts.</summary>
    public float ApproximateVelocity(float defaultValue, Func<float, float>? weight = null) => Mean(defaultValue, (a, b) =>
    {
        float w = weight?.Invoke((a.time + b.time) / 2) ?? 1;
        return ((b.value - a.value) * w, (b.time - a.time) * w);
    });

    /// <summary>Keeps the latest.</summary>
    public void Trim(int frames)
    {
        if (_entries.Count <= frames)
            return;
        _entries.Sort(Comparison);
        _entries.RemoveRange(0, _entries.Count - frames);
    }

    public void Trim(float from, float to) => _entries.RemoveAll(entry => entry.time < from || entry.time > to);

    public int Comparison(Entry x, Entry y) => x.time.CompareTo(y.time);

    private float Mean(float defaultValue, Func<Entry, Entry, (float Sum, float Total)> between)
    {
        _entries.Sort(Comparison);
        float sum = 0, total = 0;
        for (int i = 1; i < _entries.Count; i++)
        {
            var (more, seconds) = between(_entries[i - 1], _entries[i]);
            sum += more;
            total += seconds;
        }
        return total < 0.001f ? defaultValue : sum / total;
    }

    public readonly record struct Entry(float value, float time);
}
