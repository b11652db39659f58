using Quarn.Audio;

namespace MiniGames.Games.Suitcase;

/// <summary>Comes along the belt and grows when it has arrived; full, it goes on.</summary>
public sealed class Suitcase : Component
{
    /// <summary>Of each of the two moves.</summary>
    [FromScene] private float animationSpeed = 0.8f;

    /// <summary>From the beginning of a move to its sound.</summary>
    [FromScene] private float showMoveSoundDelay = 0.2f, showScaleSoundDelay = 0.2f;
    [FromScene] private Sound? showSuitcaseMoveSound;
    [FromScene] private Sound? showSuitcaseScaleSound;
    [FromScene] private Sound? hideSuitcaseSound;

    /// <summary>On the belt.</summary>
    [FromScene] private float _smallScale = 0.8f;
    [Inject] private QuarnAudio _audio;
    private Vector3 _startPosition;
    private bool _isShowed;

    public Tween Show()
    {
        if (_isShowed)
            return Tween.Line();
        _isShowed = true;
        return Tween.Line()
            .Then(Tween.Move(Object, _startPosition with { X = 0 }, animationSpeed, local: true).By(Ease.OutQuad))
            .With(Tween.Line().After(showMoveSoundDelay).Call(() => _audio.PlayFx(showSuitcaseMoveSound)))
            .Then(Tween.Scale(Object, Vector3.One, animationSpeed).By(Ease.OutBack))
            .With(Tween.Move(Object, Vector3.Zero, animationSpeed, local: true).By(Ease.OutQuad))
            .With(Tween.Line().After(showScaleSoundDelay).Call(() => _audio.PlayFx(showSuitcaseScaleSound)));
    }

    public Tween Hide()
    {
        if (!_isShowed)
            return Tween.Line();
        _isShowed = false;
        return Tween.Line()
            .Then(Tween.Scale(Object, new Vector3(_smallScale), animationSpeed))
            .With(Tween.Move(Object, _startPosition with { X = 0 }, animationSpeed, local: true))
            .Call(() => _audio.PlayFx(hideSuitcaseSound))
            .Then(Tween.Move(Object, _startPosition with { X = -_startPosition.X }, animationSpeed, local: true).By(Ease.InQuad))
            .Call(Rest);
    }

    protected override void OnCreated()
    {
        _startPosition = Object.LocalPosition;
        Rest();
    }

    private void Rest() => (Object.LocalPosition, Object.LocalScale) = (_startPosition, new Vector3(_smallScale));
}
