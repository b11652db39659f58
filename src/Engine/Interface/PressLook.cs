namespace Engine;

/// <summary>What can be pressed grows a little under the finger.</summary>
internal sealed class PressLook(SceneObject it)
{
    private const float Growth = 1.1f, PressSeconds = 0.1f, ReleaseSeconds = 0.2f;

    private Vector3? _rest;
    private Tween? _tween;

    public void Press()
    {
        _tween?.Kill();
        _rest ??= it.LocalScale;
        _tween = Tween.Scale(it, _rest.Value * Growth, PressSeconds).Unscaled();
    }

    public void Release()
    {
        if (_rest is not { } rest)
            return;
        _tween?.Kill();
        _tween = Tween.Scale(it, rest, ReleaseSeconds).By(Ease.OutBack).Unscaled();
        _tween.Completed += () => _rest = null;
    }
}
