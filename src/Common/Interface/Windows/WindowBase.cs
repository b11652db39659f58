using Velko.AnimationSystem;
using Velko.SoundSystem;

namespace Velko.UI;

public delegate void WindowDelegate(WindowBase window);

/// <summary>Something that comes over the scene and goes again; a window controller shows it.</summary>
public class WindowBase : Component
{
    [FromScene] private Button? closeButton;
    [FromScene] public HideType hideType = HideType.Full;
    [FromScene] private AnimationElement _showAnimation;
    [FromScene] private AnimationElement _hideAnimation;
    [FromScene] public AudioModel? showSound;

    public event WindowDelegate? onHide;

    /// <summary>It wants to go.</summary>
    public event WindowDelegate? onClose;

    public bool isInit { get; private set; }

    /// <summary>Before it is shown for the first time.</summary>
    public void Initialize()
    {
        if (isInit)
            return;
        isInit = true;
        OnInitialize();
    }

    public virtual Tween Show() => Tween.Line()
        .Call(() => SetInteractable(false))
        .Then(_showAnimation.Animate())
        .Call(() => SetInteractable(true));

    public virtual Tween Hide() => Tween.Line()
        .Call(() => SetInteractable(false))
        .Then(_hideAnimation.Animate())
        .Call(() => onHide?.Invoke(this));

    public virtual void Close() => onClose?.Invoke(this);

    protected virtual void OnInitialize()
    {
        if (closeButton != null)
            closeButton.Click += () => Close();
    }

    protected virtual void SetInteractable(bool value)
    {
        if (closeButton != null)
            closeButton.Interactive = value;
    }
}
