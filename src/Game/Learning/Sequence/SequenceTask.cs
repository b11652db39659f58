namespace RodIroze.Games.Sequence;

/// <summary>What hangs on the line, what is missing, and how much is left to do.</summary>
public sealed class SequenceTask
{
    private const char Gap = '?';

    private int _progress = -1;

    /// <summary>As written: gaps begin with a question mark.</summary>
    public string[] Sequence { get; private set; } = [];

    public string[] CorrectSequence { get; private set; } = [];

    /// <summary>The missing socks in the order of the gaps.</summary>
    public List<string> DragSequence { get; private set; } = [];

    public static bool IsGap(string item) => item.StartsWith(Gap);

    /// <summary>The sock that hangs there, or should.</summary>
    public static string SockOf(string item) => item.TrimStart(Gap);

    public void Setup(string text)
    {
        Sequence = text.Trim().Split(' ');
        CorrectSequence = [.. Sequence.Select(SockOf)];
        DragSequence = [.. Sequence.Where(IsGap).Select(SockOf)];
        _progress = DragSequence.Count;
    }

    /// <summary>One gap fewer.</summary>
    public void IncrementProgress() => _progress--;

    public bool IsComplete() => _progress < 1;
}
