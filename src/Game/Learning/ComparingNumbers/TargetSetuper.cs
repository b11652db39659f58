using Quarn.Core.Asyncs;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>The board with both numbers and the place for the sign.</summary>
public sealed class TargetSetuper : Component
{
    [FromScene] private FieldNumberView _leftNumber;
    [FromScene] private FieldNumberView _rightNumber;
    [FromScene] private Text _text;
    [FromScene] private DropField _dropField;
    [FromScene] private Animator _animator;
    [FromScene] private float _showDelay = 2;

    public DropField DropField => _dropField;

    public void SetNumbers(int left, int right)
    {
        _leftNumber.SetNumber(left);
        _rightNumber.SetNumber(right);
        Object.Promise(Show);
    }

    public async Promise Show()
    {
        await Timeline.Delay(_showDelay);
        _animator.Play("Show");
    }

    public void Hide() => _animator.Play("Hide");

    public void ShowSign(string sign)
    {
        _text.Value = sign;
        _animator.Trigger("Right");
    }

    public void HideSign() => _text.Value = "";

    public void WrongAnswer() => _animator.Trigger("Wrong");
}
