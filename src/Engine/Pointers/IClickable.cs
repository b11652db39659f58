namespace Engine;

/// <summary>Pressed and released on the same object, without a drag between.</summary>
public interface IClickable
{
    void OnPointerClick(Pointer pointer);
}
