namespace Quarn.Game.LearnWrite;

/// <summary>Under the letter: whoever touches it beside the knob hears and sees where to take hold, or what else comes first.</summary>
public sealed class MissedThumb : Component, IPressable
{
    [FromScene] private SceneObject _letters;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _growth = 0.35f;
    [FromScene] private float _seconds = 0.5f;

    /// <summary>There is no knob yet, or no more.</summary>
    public event Action? TouchedWithoutThumb;

    public void OnPointerDown(Pointer pointer)
    {
        var thumb = _letters.FindAll<SplineSliderThumb>().Find(thumb => thumb.Object.Get<Area>() is { Enabled: true });
        if (thumb is { IsDragged: true })
            return;
        _speaker.Play();
        if (thumb == null)
        {
            TouchedWithoutThumb?.Invoke();
            return;
        }
        Tween.Finish(thumb.Object);
        Tween.Punch(thumb.Object, Pose.Scale, new Vector3(_growth), _seconds, swings: 2);
    }
}
