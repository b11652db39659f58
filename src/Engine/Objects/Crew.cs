namespace Engine;

/// <summary>The live components of one type, which callbacks that type overrides, and what it means for the drawing order.</summary>
internal sealed class Crew
{
    public readonly bool Starts, Frames, Lates, Steps, Pauses, Focuses;
    public readonly bool IsGroup, IsDrawable, IsMask, HearsCameras;
    private readonly List<Component?> _members = [];
    private int _gaps;

    public Crew(Type type)
    {
        Starts = Has("OnStarted");
        Frames = Has("OnFrame");
        Lates = Has("OnLateFrame");
        Steps = Has("OnStep");
        Pauses = Has("OnPaused");
        Focuses = Has("OnFocus");
        IsGroup = type.IsAssignableTo(typeof(SortGroup)) || type.IsAssignableTo(typeof(Canvas));
        IsDrawable = type.IsAssignableTo(typeof(Drawable));
        IsMask = type.IsAssignableTo(typeof(Mask));
        HearsCameras = type.IsAssignableTo(typeof(IBeforeDraw));

        bool Has(string callback) =>
            type.GetMethod(callback, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
    }

    public int Count => _members.Count;

    /// <summary>None where a component has left since the last Tidy.</summary>
    public Component? this[int index] => _members[index];

    public void Add(Component component)
    {
        component.Crew = this;
        component.CrewPlace = _members.Count;
        _members.Add(component);
    }

    public void Remove(Component component)
    {
        _members[component.CrewPlace] = null;
        component.Crew = null;
        _gaps++;
    }

    /// <summary>Closes the gaps. Never while somebody walks through the members.</summary>
    public void Tidy()
    {
        if (_gaps == 0)
            return;
        _gaps = 0;
        _members.RemoveAll(member => member is null);
        for (int i = 0; i < _members.Count; i++)
            _members[i]!.CrewPlace = i;
    }
}
