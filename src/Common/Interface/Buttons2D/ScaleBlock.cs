namespace Velko.UI;

/// <summary>The sizes of a button in each state.</summary>
public sealed class ScaleBlock
{
    public Vector3 normalScale = Vector3.One;
    public Vector3 highlightedScale = new(1.05f, 1.05f, 1);
    public Vector3 pressedScale = new(1.1f, 1.1f, 1);
    public Vector3 disabledScale = Vector3.One;
    public float changeDuration = 0.1f;
}
