namespace Engine;

/// <summary>Of its toggles one is on. A click on that one changes nothing.</summary>
public class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];

    internal void Add(Toggle toggle) => _toggles.Add(toggle);

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal void Choose(Toggle chosen)
    {
        foreach (var toggle in _toggles.ToArray())
            if (toggle != chosen)
                toggle.On = false;
    }
}
