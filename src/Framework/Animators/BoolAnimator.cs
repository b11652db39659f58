using Quarn.Core.Asyncs;

namespace Quarn.Core;

/// <summary>Shows and hides its object through the animator beside it.</summary>
[Needs(typeof(Animator))]
public class BoolAnimator : Component
{
    [FromScene] private string _boolParameter = "Visible";
    [FromScene] private string _trueState = "Visible";
    [FromScene] private string _falseState = "Hidden";

    public bool boolValue => Animator.Get<bool>(_boolParameter);

    private Animator Animator => Object.Get<Animator>()!;

    public void SetValue(bool value) => Animator.Set(_boolParameter, value);

    /// <summary>Ends when the object is seen or gone, and never at once.</summary>
    public async Promise SetValueAsync(bool value)
    {
        SetValue(value);
        await Animator.WaitStateAsync(StateOf(value), 0);
    }

    /// <summary>Without the way there.</summary>
    public void SetValueImmediately(bool value)
    {
        SetValue(value);
        Animator.Play(StateOf(value), -1);
    }

    private string StateOf(bool value) => value ? _trueState : _falseState;
}
