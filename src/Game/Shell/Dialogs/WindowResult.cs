using Quarn.Core.Asyncs;
using Velko.AnimationSystem;
using Velko.SoundSystem;

namespace Utils.UI.Window;

/// <summary>A window of a scene whose buttons each give an answer.</summary>
public abstract class WindowResult<T> : Component
{
    [FromScene] private AnimationElement _showAnimation;
    [FromScene] private AnimationElement _hideAnimation;
    [FromScene] private bool isIndependentUpdate = true;
    [FromScene] private Particles? fx;
    private PromiseCompletionSource<T>? _completion;

    [FromScene] public AudioModel? showSound { get; private set; }

    [FromScene] public AudioModel? hideSound { get; private set; }

    public bool isInit { get; private set; }

    public void Initialize()
    {
        if (isInit)
            return;
        isInit = true;
        OnInitialize();
    }

    public virtual async Promise ShowAnimation()
    {
        if (fx != null)
        {
            fx.Object.Active = true;
            fx.Play();
        }
        await Play(_showAnimation);
    }

    public virtual async Promise HideAnimation()
    {
        if (fx != null)
        {
            fx.Stop();
            fx.Object.Active = false;
        }
        await Play(_hideAnimation);
    }

    /// <summary>Only what is answered from now on counts.</summary>
    public Promise<T> AwaitResult() => (_completion = new PromiseCompletionSource<T>()).promise;

    public void Complete(T result) => _completion?.SetResult(result);

    /// <summary>Once, before it is first shown: here a window listens to its buttons.</summary>
    protected virtual void OnInitialize()
    {
    }

    private async Promise Play(AnimationElement animation)
    {
        var tween = animation.Animate();
        if (isIndependentUpdate)
            tween = tween.Unscaled();
        await tween.ToPromise();
    }
}
