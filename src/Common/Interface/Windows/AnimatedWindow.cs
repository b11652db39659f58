using Velko.AnimationSystem;
using Velko.SoundSystem;

namespace Velko.UI;

/// <summary>A window that comes and goes as its scene says.</summary>
public abstract class AnimatedWindow : Component
{
    [FromScene] private AnimationElement _showAnimation;
    [FromScene] private AnimationElement _hideAnimation;

    [FromScene] public AudioModel? showSound { get; private set; }

    public bool isInit { get; private set; }

    protected AnimationElement Appearing => _showAnimation;

    protected AnimationElement Leaving => _hideAnimation;

    public void Initialize()
    {
        if (isInit)
            return;
        isInit = true;
        OnInitialize();
    }

    /// <summary>Once, before it is first shown: here a window listens to its buttons.</summary>
    protected virtual void OnInitialize()
    {
    }
}
