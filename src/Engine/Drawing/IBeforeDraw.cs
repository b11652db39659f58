namespace Engine;

/// <summary>For components: this camera is about to draw their object.</summary>
public interface IBeforeDraw
{
    void OnDraw(Camera camera);
}
