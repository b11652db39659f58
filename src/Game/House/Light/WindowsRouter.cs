namespace Zuraverov.Common.Clicks;

public delegate void WindowsRouterEvent(WindowsRouter sender, WindowsRouterEventArgs e);

public sealed class WindowsRouterEventArgs;

/// <summary>A window, or several that open together.</summary>
public sealed class WindowsRouter : Component
{
    private readonly WindowsRouterEventArgs _args = new();

    [FromScene] public bool isOpen = true;

    public event WindowsRouterEvent? onOpenChanged;

    public bool isWindowOpen
    {
        get => isOpen;
        set
        {
            if (isOpen != value)
                Toggle();
        }
    }

    public void Toggle()
    {
        isOpen = !isOpen;
        onOpenChanged?.Invoke(this, _args);
    }
}
