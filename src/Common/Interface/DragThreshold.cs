namespace Velko.UI;

/// <summary>On screens with small pixels a finger moves over more of them before a press becomes a drag.</summary>
public sealed class DragThreshold : Component
{
    private const float DpiMediumScreenSize = 160;

    protected override void OnStarted() =>
        Pointers.Threshold = MathF.Max(Pointers.Threshold, MathF.Truncate(Screen.Density * Pointers.Threshold / DpiMediumScreenSize));
}
