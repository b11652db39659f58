namespace Utils.UI;

/// <summary>A canvas that the scene file keeps switched off is seen from the start of the scene on.</summary>
public sealed class CanvasAwaker : Component
{
    protected override void OnCreated() => Object.Get<Canvas>()!.Enabled = true;
}
