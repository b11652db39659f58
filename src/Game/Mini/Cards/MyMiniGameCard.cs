using Quarn.Core.Asyncs;

namespace MiniGames.Games.MyMiniGame;

public delegate void MyMiniGameCardEvent(MyMiniGameCard card);

/// <summary>A window with somebody behind it. A tap opens or closes it.</summary>
public sealed class MyMiniGameCard : Component, IClickable
{
    [FromScene] private Animator animator;
    [FromScene] private Picture spriteRenderer;
    [FromScene] private DrawnEyes _eyes;
    [FromScene] private string showTrigger = "Show";
    [FromScene] private string hideTrigger = "Hide";
    [FromScene] private string faceSideTrigger = "FaceSide";
    [FromScene] private string backSideTrigger = "BackSide";

    /// <summary>Stays open for a moment, so that the child sees both.</summary>
    [FromScene] private string _refuseTrigger = "Refuse";
    [FromScene] private float showTimeout = 0.1f;
    [FromScene] private float destroyTimeout = 1.2f;

    public event MyMiniGameCardEvent? onFaceSide;
    public event MyMiniGameCardEvent? onRemove;

    public bool isFaceSide { get; private set; }

    public Sprite? cardImage
    {
        get => spriteRenderer.Sprite;
        set
        {
            spriteRenderer.Sprite = value;
            if (value != null)
                _eyes.Show(Assets.Get<Sprite>($"hotel/{value.AssetName}-eyes")!);
        }
    }

    public void OnPointerClick(Pointer pointer) => SetFaced(!isFaceSide);

    public void SetFaced(bool value)
    {
        isFaceSide = value;
        animator.Trigger(value ? faceSideTrigger : backSideTrigger);
        if (value)
            onFaceSide?.Invoke(this);
    }

    public void Refuse()
    {
        isFaceSide = false;
        animator.Trigger(_refuseTrigger);
    }

    /// <summary>Ends when the next card may follow.</summary>
    public Promise Show()
    {
        animator.Trigger(showTrigger);
        return Timeline.Delay(showTimeout);
    }

    public void Remove() => Object.Promise(RemoveAsync);

    private async Promise RemoveAsync()
    {
        animator.Trigger(hideTrigger);
        await Timeline.Delay(destroyTimeout);
        onRemove?.Invoke(this);
    }
}
