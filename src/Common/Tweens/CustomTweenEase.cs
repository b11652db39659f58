namespace Utils.Tweens;

public static class CustomTweenEase
{
    /// <summary>Fast at both ends, at rest at the top of the jump.</summary>
    public static float Jump(float time, float duration, float overshootOrAmplitude, float period)
    {
        float t = 2 * (0.5f - time / duration);
        return 0.5f - 0.5f * t * t * t;
    }
}
