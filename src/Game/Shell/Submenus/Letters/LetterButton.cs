using MetaGame.Tutorials;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace Submenus;

/// <summary>A flower with a letter or a digit. It blooms when the child has played with it.</summary>
[Needs(typeof(LayoutRectPointerEvents))]
public sealed class LetterButton : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private Text _letterText;
    [FromScene] private string _letter = "";
    [FromScene] private Color _textActiveColorMain;
    [FromScene] private Color _textActiveColorOutline;
    [FromScene] private float _idleSpeedMin = 0.8f;
    [FromScene] private float _idleSpeedMax = 1.3f;
    [FromScene] private string _idleSpeedParameterName = "idleSpeed";
    [FromScene] private string _playedParameterName = "played";
    [FromScene] private float _punchPower = 0.3f;
    [FromScene] private float _punchTime = 0.3f;
    [FromScene] private int _punchVibrato = 3;
    [FromScene] private float _runTutorialTimeout = 0.5f;
    [FromScene] private TutorialTapTarget _tapTarget;
    private float _lastClickTime = float.NegativeInfinity;

    public event Action<string>? onButtonClicked;

    public event Action<string>? onButtonDown;

    public string Letter => _letter;

    public TutorialTapTarget TapTarget => _tapTarget;

    /// <summary>It can be tapped from now on.</summary>
    public void SetColor() => (_letterText.Color, _letterText.Edge) = (_textActiveColorMain, _textActiveColorOutline);

    public void SetPlayed(bool value) => _animator.Set(_playedParameterName, value);

    /// <summary>Does at once what a tap does.</summary>
    public void AutoTap()
    {
        _lastClickTime = Clock.Now;
        onButtonClicked?.Invoke(_letter);
    }

    /// <summary>The tap of a demonstration, which the child should see coming.</summary>
    public void Run() => Object.Promise(RunAsync);

    protected override void OnCreated()
    {
        _letterText.Value = _letter;
        var events = Object.Get<LayoutRectPointerEvents>()!;
        events.Click += _ => Tap();
        events.Down += _ => onButtonDown?.Invoke(_letter);
    }

    protected override void OnStarted() => _animator.Set(_idleSpeedParameterName, Dice.Float(_idleSpeedMin, _idleSpeedMax));

    private void Tap()
    {
        if (Clock.Now - _lastClickTime < _punchTime)
            return;
        Tween.Punch(_animator.Object, Pose.Scale, new Vector3(_punchPower), _punchTime, _punchVibrato);
        AutoTap();
    }

    private async Promise RunAsync()
    {
        await Timeline.Delay(_runTutorialTimeout);
        // Unless the child has left meanwhile.
        if (Pointers.Enabled)
            onButtonClicked?.Invoke(_letter);
    }
}
