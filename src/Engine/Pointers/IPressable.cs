namespace Engine;

public interface IPressable
{
    void OnPointerDown(Pointer pointer);
}
