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

    private bool _isRefused, _isFound;

    public event MyMiniGameCardEvent? onFaceSide;
    public event MyMiniGameCardEvent? onRemove;

    public bool isFaceSide { get; private set; }

    /// <summary>From the tap until the child sees who lives there. Nothing answers sooner.</summary>
    [FromScene] public float openSeconds { get; private set; } = 0.28f;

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

    public void OnPointerClick(Pointer pointer)
    {
        if (!_isFound && !pointer.IsEcho)
            SetFaced(!isFaceSide);
    }

    public void SetFaced(bool value)
    {
        isFaceSide = value;
        if (_isRefused)
        {
            // A quick child wants it again, and it is still open.
            _isRefused = false;
            Object.CancelPromise(RefuseAsync);
        }
        else
        {
            animator.Trigger(value ? faceSideTrigger : backSideTrigger);
        }
        if (value)
            onFaceSide?.Invoke(this);
    }

    public void Refuse()
    {
        (isFaceSide, _isRefused) = (false, true);
        Object.Promise(RefuseAsync);
    }

    /// <summary>Ends when the next card may follow.</summary>
    public Promise Show()
    {
        animator.Trigger(showTrigger);
        return Timeline.Delay(showTimeout);
    }

    public void Remove()
    {
        _isFound = true;
        Object.Promise(RemoveAsync);
    }

    private async Promise RefuseAsync()
    {
        await Timeline.Delay(openSeconds);
        _isRefused = false;
        animator.Trigger(_refuseTrigger);
    }

    private async Promise RemoveAsync()
    {
        await Timeline.Delay(openSeconds);
        animator.Trigger(hideTrigger);
        await Timeline.Delay(destroyTimeout);
        onRemove?.Invoke(this);
    }
}
