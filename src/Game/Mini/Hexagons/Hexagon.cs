using MiniGames.Games.Hexagons.LevelsEditor;
using Quarn.Core.Asyncs;

namespace MiniGames.Games.Hexagons;

public delegate void HexagonEvent(Hexagon sender);

/// <summary>A tile of wax, the start, or an answer to tap.</summary>
public sealed class Hexagon : Component, IClickable
{
    [FromScene] private string visibleProperty = "Visible";
    [FromScene] private string correctTrigger = "Correct";
    [FromScene] private string failTrigger = "Fail";
    [FromScene] private string dummyClickTrigger = "DummyClick";
    [FromScene] private string letterTrigger = "Letter";
    [FromScene] private string startTrigger = "Start";
    [FromScene] private string flatTrigger = "Flat";
    [FromScene] private string disableTrigger = "Disable";
    [FromScene] private string hintTrigger = "Hint";
    [FromScene] private Animator animator;
    [FromScene] private float showTimeout = 0.05f;
    [FromScene] private float hideTimeout = 0.05f;
    [FromScene] private Text text;

    /// <summary>The same letter, as the start shows it.</summary>
    [FromScene] private Text _startText;
    [FromScene] private SceneObject letterAnchor;
    private HexGrid? _tilemap;
    private bool _allowClick = true;

    public event HexagonEvent? onClick;
    public event HexagonEvent? onDummyClick;
    public event HexagonEvent? onRemove;

    public HexagonCell tilePosition { get; private set; }

    public HexagonType type { get; set; }

    public bool isCorrect { get; set; }

    /// <summary>The hand points here, and from here the letter flies.</summary>
    public SceneObject LetterAnchor => letterAnchor;

    public string Letter
    {
        get => text.Value;
        set => text.Value = _startText.Value = value;
    }

    public void Inject(HexGrid tilemap) => _tilemap = tilemap;

    public void OnPointerClick(Pointer pointer)
    {
        if (pointer.IsEcho)
            return;
        if (type != HexagonType.Letter)
        {
            animator.Trigger(dummyClickTrigger);
            onDummyClick?.Invoke(this);
        }
        else if (_allowClick)
        {
            animator.Trigger(isCorrect ? correctTrigger : failTrigger);
            onClick?.Invoke(this);
        }
    }

    /// <summary>Ends when the next one may follow.</summary>
    public async Promise Show()
    {
        _allowClick = true;
        Object.Active = true;
        animator.Set(visibleProperty, true);
        await Timeline.Delay(showTimeout);
        ApplyType();
    }

    public void Remove() => Object.Promise(RemoveAsync);

    public void ApplyType()
    {
        ResetTaps();
        animator.Trigger(type switch
        {
            HexagonType.Flat => flatTrigger,
            HexagonType.Start => startTrigger,
            HexagonType.Letter => letterTrigger,
            _ => throw new InvalidOperationException($"a hexagon of type {type} can't be shown"),
        });
    }

    public void Hint()
    {
        ResetTaps();
        animator.Trigger(hintTrigger);
    }

    /// <summary>Grey, but it still takes taps.</summary>
    public void Disable() => animator.Trigger(disableTrigger);

    public void SetPosition(HexagonCell cell)
    {
        tilePosition = cell;
        Object.Position = _tilemap!.ToWorld(cell.Column, cell.Row);
    }

    public void SetClickEnabled(bool value) => _allowClick = value;

    private async Promise RemoveAsync()
    {
        animator.Set(visibleProperty, false);
        await Timeline.Delay(hideTimeout);
        onRemove?.Invoke(this);
    }

    private void ResetTaps()
    {
        foreach (string trigger in (ReadOnlySpan<string>)[correctTrigger, failTrigger, dummyClickTrigger, disableTrigger, hintTrigger, flatTrigger, startTrigger, letterTrigger])
            animator.Reset(trigger);
    }
}
