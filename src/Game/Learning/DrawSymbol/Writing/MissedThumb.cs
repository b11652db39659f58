namespace Quarn.Game.LearnWrite;

/// <summary>Under the letter: whoever touches it beside the knob hears and sees where to take hold.</summary>
public sealed class MissedThumb : Component, IPressable
{
    [FromScene] private SceneObject _letters;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _growth = 0.35f;
    [FromScene] private float _seconds = 0.5f;

    public void OnPointerDown(Pointer pointer)
    {
        if (_letters.FindAll<SplineSliderThumb>().Find(thumb => thumb.Object.Get<Area>() is { Enabled: true }) is not { IsDragged: false } thumb)
            return;
        _speaker.Play();
        Tween.Finish(thumb.Object);
        Tween.Punch(thumb.Object, Pose.Scale, new Vector3(_growth), _seconds, swings: 2);
    }
}
