namespace Engine;

public interface IReleasable
{
    void OnPointerUp(Pointer pointer);
}
