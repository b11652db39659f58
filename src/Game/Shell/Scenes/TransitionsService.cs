namespace MetaGame;

/// <summary>All covers of the program. While one of them can be seen, no touch reaches anything.</summary>
public sealed class TransitionsService : Component
{
    private readonly List<Transition> _workList = [];

    [FromScene] private Transition? _defaultTransition;
    private Transition[]? _transitions;
    private int _transitionIndex;

    /// <summary>What the child has tapped; the next cover shows it.</summary>
    public Sprite? Sign { get; set; }

    /// <summary>Finds a cover by "category" (the next one in turn) or "category:id".</summary>
    public Transition? GetTransition(string query)
    {
        var pieces = query.Split(':');
        return pieces.Length == 1
            ? GetRandomTransition(pieces[0].Trim())
            : GetTransition(pieces[0].Trim(), pieces[1].Trim());
    }

    public Transition? GetTransition(string category, string? id)
    {
        if (string.IsNullOrEmpty(id))
            return _defaultTransition;
        return GetTransitions().FirstOrDefault(it => it.Id == id && it.Category == category) ?? _defaultTransition;
    }

    /// <summary>The next cover of the category in turn, so that no two changes in a row look the same.</summary>
    public Transition? GetRandomTransition(string category)
    {
        _workList.Clear();
        _workList.AddRange(GetTransitions().Where(it => it.Category == category));
        return _workList.Count == 0 ? _defaultTransition : _workList[_transitionIndex++ % _workList.Count];
    }

    public Transition? GetDefaultTransition() => _defaultTransition;

    /// <summary>Takes away what earlier scene changes left on the screen when they were ended halfway.</summary>
    public void HideAllBut(Transition? transition)
    {
        foreach (var other in GetTransitions())
        {
            if (other != transition && other.IsVisible)
                other.SetVisibleImmediately(false);
        }
    }

    protected override void OnCreated() => GetTransitions();

    private Transition[] GetTransitions()
    {
        if (_transitions != null)
            return _transitions;
        _transitions = [.. Object.FindAll<Transition>()];
        foreach (var transition in _transitions)
            transition.VisibleChanged += OnVisibleChanged;
        return _transitions;
    }

    private void OnVisibleChanged() => Pointers.Enabled = !_transitions!.Any(it => it.IsVisible);
}
