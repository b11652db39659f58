namespace MiniGames.UI;

/// <summary>One step of the way: empty, or full and with a letter or a picture if it has one.</summary>
public sealed class MiniGameProgressCheckBox : Component
{
    [FromScene] private Animator animator;
    [FromScene] private string emptyTrigger = "Empty";
    [FromScene] private string fullTrigger = "Full";
    [FromScene] private Text? textMesh;
    [FromScene] private Picture? iconRenderer;

    public void ResetState() => Show(emptyTrigger, "", null);

    public void UpdateState(string text, Sprite? icon) => Show(fullTrigger, text, icon);

    private void Show(string trigger, string text, Sprite? icon)
    {
        animator.Reset(emptyTrigger);
        animator.Reset(fullTrigger);
        animator.Trigger(trigger);
        if (textMesh != null)
            textMesh.Value = text;
        if (iconRenderer != null)
            iconRenderer.Sprite = icon;
    }
}
