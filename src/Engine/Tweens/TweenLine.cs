namespace Engine;

/// <summary>Plays tweens one after the other or together.</summary>
internal sealed class TweenLine : Tween
{
    // By start, so that one tween's end is another's beginning, also within one long frame.
    private readonly List<(float Start, float End, Tween Tween)> _parts = [];
    private float _length, _at;

    public TweenLine() : base(null, 0) => Run = Ease.Linear;

    internal override float Length => _length;

    /// <summary>Where the one added last starts.</summary>
    public float Latest { get; private set; }

    public TweenLine Add(Tween part, float start)
    {
        if (IsBegun || part.IsBegun)
            throw new InvalidOperationException("A tween that plays already can't join a line");
        part.IsPart = true;
        Latest = start;
        int place = _parts.FindLastIndex(other => other.Start <= start) + 1;
        _parts.Insert(place, (start, start + part.Total, part));
        _length = MathF.Max(_length, start + part.Total);
        return this;
    }

    internal override void Rewind()
    {
        // Backwards, so that a value that several of them move returns to where the first found it.
        for (int i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Tween.Rewind();
        _at = 0;
        Revive();
    }

    private protected override void Begin() { }

    private protected override void Show(float seconds)
    {
        if (float.IsFinite(_length) && _length > 0)
            seconds = _length * Run.At(seconds / _length);
        if (seconds >= _at)
            GoOn(seconds);
        else
            GoBack(seconds);
        _at = seconds;
    }

    private protected override void EndRound(bool wasBackwards, bool isNextBackwards)
    {
        Show(wasBackwards ? 0 : _length);
        if (!isNextBackwards)
            Rewind();
    }

    private protected override void OnKilled()
    {
        foreach (var (_, _, part) in _parts)
            part.Kill();
    }

    private protected override void GoToEnd()
    {
        if (float.IsFinite(Total))
        {
            base.GoToEnd();
            return;
        }
        foreach (var (_, _, part) in _parts)
            part.Finish();
    }

    private protected override void Visit(object idOrTarget, Action<Tween> act)
    {
        base.Visit(idOrTarget, act);
        foreach (var (_, _, part) in _parts)
            Visit(part, idOrTarget, act);
    }

    private void GoOn(float seconds)
    {
        for (int i = 0; i < _parts.Count && !IsEnded; i++)
        {
            var (start, end, part) = _parts[i];
            if (part.IsEnded || seconds < start)
                continue;
            part.GoTo(seconds < end ? seconds - start : part.Total);
            if (seconds >= end)
                part.End();
        }
    }

    private void GoBack(float seconds)
    {
        for (int i = _parts.Count - 1; i >= 0 && !IsEnded; i--)
        {
            var (start, end, part) = _parts[i];
            if (!part.IsBegun || part is TweenCall || seconds >= end)
                continue;
            part.Revive();
            part.GoTo(MathF.Max(seconds - start, 0));
        }
    }
}
