namespace MiniGames.Games.Memory;

/// <summary>How the camera looks into the cave.</summary>
public sealed class MemoryCameraRoot : Component
{
    [FromScene] private Animator animator;
    [FromScene] private string introTrigger = "Intro";
    [FromScene] private string outroTrigger = "Outro";

    public void Intro() => animator.Trigger(introTrigger);

    public void Outro() => animator.Trigger(outroTrigger);
}
