namespace Velko.LoadSystem;

/// <summary>What the child sees while a scene is loaded. The loader calls it in this order.</summary>
public abstract class LoadingScreen : Component
{
    [FromScene] private LoadingType _loadingType;

    public LoadingType loadingType => _loadingType;

    public virtual void PrepareToLoad()
    {
        Object.Active = true;
        SetProgress(0);
    }

    public virtual Tween ShowAnimation() => Tween.Line();

    public virtual void StartLoading()
    {
    }

    public virtual void SetProgress(float progress)
    {
    }

    public virtual Tween HideAnimation() => Tween.Line();

    public virtual void FinishLoad() => Object.Active = false;
}
