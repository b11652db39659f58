using Utils.PointersEvents;

namespace Utils.Motions.Core.Handler;

/// <summary>What a finger did while its thing was busy. Of moves only the last of a row counts.</summary>
public class PointerEventsQueue
{
    private readonly List<PointerEvent> _eventsList = [];

    public void Add(PointerEvent e)
    {
        if (!IsBatchEvent(e.type))
            _eventsList.Add(e);
        else if (_eventsList.Count > 0 && _eventsList[^1].type == e.type)
            _eventsList[^1] = e;
    }

    public void Execute(Action<PointerEvent> action)
    {
        foreach (var e in _eventsList)
            action(e);
        _eventsList.Clear();
    }

    public static bool IsBatchEvent(PointerEventType type) => type is PointerEventType.Move or PointerEventType.Idle;
}
