namespace Engine;

/// <summary>Keeps the Text beside it in the present language. Without one its listeners show the translation in their way.</summary>
public class TermLabel : Component
{
    private static readonly List<TermLabel> s_live = [];

    public Term Term
    {
        get;
        set
        {
            field = value;
            if (IsEntered)
                Refresh();
        }
    }

    /// <summary>What is about to be written. Listeners of Translating may change it; none leaves the text as it is.</summary>
    public string? Pending { get; set; }

    public event Action? Translating;

    /// <summary>Forgets who listens to Translating.</summary>
    public void ClearListeners() => Translating = null;

    public void Refresh()
    {
        Pending = Term.Text;
        if (Pending == null && !string.IsNullOrEmpty(Term.Name))
            Log.Warning($"'{Term.Name}' isn't translated", this);
        Translating?.Invoke();
        if (Pending != null && Object.Get<Text>() is { } text)
            text.Value = Pending;
    }

    internal static void RefreshAll()
    {
        foreach (var label in s_live.ToArray())
            Guard.Run(label.Refresh, label);
    }

    internal static void Reset() => s_live.Clear();

    internal override void Enter()
    {
        s_live.Add(this);
        Refresh();
    }

    internal override void Leave() => s_live.Remove(this);
}
