namespace Engine;

/// <summary>A begun drag keeps its events, whatever is switched off meanwhile.</summary>
public interface IDraggable
{
    void OnBeginDrag(Pointer pointer) { }

    /// <summary>Only after a real move.</summary>
    void OnDrag(Pointer pointer) { }

    void OnEndDrag(Pointer pointer) { }
}
