using Quarn.Core.Asyncs;
using Velko.AnimationSystem;
using Velko.SoundSystem;
using Velko.UI;

namespace Utils.UI.Window;

/// <summary>A window of a scene whose buttons each give an answer.</summary>
public abstract class WindowResult<T> : AnimatedWindow
{
    [FromScene] private bool isIndependentUpdate = true;
    [FromScene] private Particles? fx;
    private PromiseCompletionSource<T>? _completion;

    [FromScene] public AudioModel? hideSound { get; private set; }

    public virtual async Promise ShowAnimation()
    {
        if (fx != null)
        {
            fx.Object.Active = true;
            fx.Play();
        }
        await Play(Appearing);
    }

    public virtual async Promise HideAnimation()
    {
        if (fx != null)
        {
            fx.Stop();
            fx.Object.Active = false;
        }
        await Play(Leaving);
    }

    /// <summary>Only what is answered from now on counts.</summary>
    public Promise<T> AwaitResult() => (_completion = new PromiseCompletionSource<T>()).promise;

    public void Complete(T result) => _completion?.SetResult(result);

    private async Promise Play(AnimationElement animation)
    {
        var tween = animation.Animate();
        if (isIndependentUpdate)
            tween = tween.Unscaled();
        await tween.ToPromise();
    }
}
