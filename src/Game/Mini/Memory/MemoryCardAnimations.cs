namespace MiniGames.Games.Memory;

public sealed class MemoryCardAnimations : Component
{
    [FromScene] private Animator animator;
    [FromScene] private string faced = "Faced";
    [FromScene] private string visible = "Visible";
    [FromScene] private string _nudge = "Nudge";
    [FromScene] private string _firstState = "Hidden";

    public void SetFaceSide(bool value) => animator.Set(faced, value);

    public void SetVisible(bool value) => animator.Set(visible, value);

    /// <summary>"Not now."</summary>
    public void Nudge() => animator.Trigger(_nudge);

    public void Reset()
    {
        SetFaceSide(false);
        SetVisible(false);
        animator.Play(_firstState);
    }
}
