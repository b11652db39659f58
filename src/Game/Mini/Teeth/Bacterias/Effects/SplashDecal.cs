/*
 * A pooled splash that Setup places, turns at random and animates until it hides itself.
 */
namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>A splash of jelly. It spreads, stays for a while, and fades.</summary>
public sealed class SplashDecal : Component
{
    private Vector3 _originScale;
    private Tween? _tween;

    [FromScene] public float scaleDuration = 0.1f, timeoutDuration = 2, fadeDuration = 2;
    [FromScene] private Picture _picture;

    /// <summary>
    /// Has to run before the first Setup, which sets the scale to zero; the size to grow back to
    /// would be lost.
    /// </summary>
    public void Init()
    {
        _originScale = Object.LocalScale;
        Object.Active = false;
    }

    public void Setup(Vector3 place, float scale)
    {
        // The pool may hand out a splash still in use. Its old tween would go on fading it and
        // switch it off too early.
        _tween?.Kill();
        Object.Active = true;
        (Object.Position, Object.LocalScale, Object.LocalAngles) = (place, Vector3.Zero, new Vector3(0, 0, Dice.Float(0, 360)));
        _picture.Color = Color.White;
        _tween = Tween.Line()
            .Then(Tween.Scale(Object, _originScale * scale, scaleDuration))
            .Wait(timeoutDuration)
            .Then(Tween.Fade(_picture, 0, fadeDuration))
            .Call(() => Object.Active = false);
    }
}

public sealed class SplashesPool : RollPool<SplashDecal>
{
    protected override void OnItemInit(SplashDecal item) => item.Init();
}
