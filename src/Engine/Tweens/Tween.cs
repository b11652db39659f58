namespace Engine;

/// <summary>A value that glides. It plays by itself from the next update on, and an empty one ends there too.</summary>
public abstract partial class Tween
{
    private static readonly List<Tween> s_playing = [];

    private readonly float _seconds;
    private double _time;
    private float _delay;
    private int _times = 1, _round;
    private bool _goesBack, _isUnscaled, _isPaused;

    private protected Tween(object? target, float seconds)
    {
        Target = target;
        _seconds = MathF.Max(seconds, 0);
        s_playing.Add(this);
    }

    public event Action? Completed;

    /// <summary>It stopped before its end: by a call, or because its target is gone.</summary>
    public event Action? Killed;

    /// <summary>After each change of the value.</summary>
    public event Action? Updated;

    /// <summary>What Kill and Finish ask for; none unless given.</summary>
    public object? Id { get; set; }

    public object? Target { get; }

    /// <summary>Neither paused nor ended.</summary>
    public bool IsPlaying => !_isPaused && !IsEnded;

    private protected Ease Run { get; set; } = Ease.Default;

    private protected bool IsWhole { get; private set; }

    /// <summary>Seconds of one round.</summary>
    internal virtual float Length => _seconds;

    /// <summary>Seconds from its start to its end, the delay included; infinite when it never ends.</summary>
    internal float Total => _delay + (_times < 0 && Length > 0 ? float.PositiveInfinity : Length * Math.Max(_times, 1));

    internal bool IsBegun { get; private set; }

    public bool IsEnded { get; private set; }

    internal bool IsKilled { get; private set; }

    /// <summary>A line plays it.</summary>
    internal bool IsPart { get; set; }

    public static void Kill(object? idOrTarget) => ForEach(idOrTarget, static tween => tween.Kill());

    public static void Finish(object? idOrTarget) => ForEach(idOrTarget, static tween => tween.Finish());

    public Tween By(Ease ease)
    {
        Run = ease;
        return this;
    }

    /// <summary>Waits first.</summary>
    public Tween After(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>For ever unless told how often. `back`: every second round runs backwards.</summary>
    public Tween Repeat(int times = -1, bool back = false)
    {
        _times = times;
        _goesBack = back;
        return this;
    }

    /// <summary>Goes on while the game's time stands still.</summary>
    public Tween Unscaled()
    {
        _isUnscaled = true;
        return this;
    }

    /// <summary>Shows whole numbers only.</summary>
    public Tween Whole()
    {
        IsWhole = true;
        return this;
    }

    public void Play() => _isPaused = false;

    public void Pause() => _isPaused = true;

    /// <summary>Leaves the value where it stands.</summary>
    public void Kill()
    {
        if (IsEnded)
            return;
        IsEnded = IsKilled = true;
        OnKilled();
        Raise(Killed);
    }

    /// <summary>Goes to the end at once; an endless one to the end of its present round.</summary>
    public void Finish()
    {
        if (IsEnded)
            return;
        if (_times < 0)
            _times = _round + 1;
        GoToEnd();
        End();
    }

    internal static void Advance()
    {
        // Those made meanwhile begin at the next update.
        for (int i = 0, count = s_playing.Count; i < count; i++)
        {
            var tween = s_playing[i];
            if (!tween.IsPart && tween.IsPlaying)
                tween.Step(tween._isUnscaled ? Clock.RealDelta : Clock.Delta);
        }
        s_playing.RemoveAll(static tween => tween.IsEnded || tween.IsPart);
    }

    internal static void Reset() => s_playing.Clear();

    /// <summary>Stands at so many seconds after its start, the delay included.</summary>
    internal void GoTo(double seconds)
    {
        seconds -= _delay;
        if (IsEnded || (seconds < 0 && !IsBegun))
            return;
        if (Target is EngineObject { IsGone: true })
        {
            Kill();
            return;
        }
        try
        {
            if (!IsBegun)
            {
                IsBegun = true;
                Begin();
            }
            ShowAt(Math.Max(seconds, 0));
        }
        catch (GoneException)
        {
            Kill();
        }
        catch (Exception error)
        {
            Log.Error(error, Target);
        }
        Raise(Updated);
    }

    internal void End()
    {
        if (IsEnded)
            return;
        IsEnded = true;
        Raise(Completed);
    }

    /// <summary>Back to the start, for another round of its line.</summary>
    internal virtual void Rewind()
    {
        if (IsKilled)
            return;
        IsEnded = false;
        if (IsBegun)
            GoTo(_delay);
    }

    /// <summary>Plays on after its end, for a line that runs backwards.</summary>
    internal void Revive() => IsEnded = IsKilled;

    private protected abstract void Begin();

    /// <summary>Shows the moment so many seconds after the start of a round.</summary>
    private protected abstract void Show(float seconds);

    /// <summary>Before the next round.</summary>
    private protected virtual void EndRound(bool wasBackwards, bool isNextBackwards) { }

    private protected virtual void OnKilled() { }

    private protected virtual void GoToEnd() => GoTo(Total);

    private protected virtual void Visit(object idOrTarget, Action<Tween> act)
    {
        if (ReferenceEquals(Target, idOrTarget) || Equals(Id, idOrTarget))
            act(this);
    }

    private protected static void Visit(Tween tween, object idOrTarget, Action<Tween> act) => tween.Visit(idOrTarget, act);

    private static void ForEach(object? idOrTarget, Action<Tween> act)
    {
        if (idOrTarget is null)
            return;
        for (int i = 0, count = s_playing.Count; i < count; i++)
            s_playing[i].Visit(idOrTarget, act);
    }

    private void Step(float seconds)
    {
        _time += seconds;
        if (_time < Total)
        {
            GoTo(_time);
            return;
        }
        GoTo(Total);
        End();
    }

    private void ShowAt(double seconds)
    {
        float length = Length;
        int last = _times < 0 ? int.MaxValue : Math.Max(_times, 1) - 1;
        int round = length > 0 ? (int)Math.Min(seconds / length, last) : 0;
        for (; _round < round && !IsEnded; _round++)
            EndRound(IsBackwards(_round), IsBackwards(_round + 1));
        _round = round;
        // The end of the last round is its end, not the start of another.
        float at = (float)Math.Min(seconds - (double)round * length, length);
        Show(IsBackwards(round) ? length - at : at);
    }

    private bool IsBackwards(int round) => _goesBack && round % 2 == 1;

    private void Raise(Action? listeners)
    {
        if (listeners != null)
            Guard.Run(listeners, Target);
    }
}
