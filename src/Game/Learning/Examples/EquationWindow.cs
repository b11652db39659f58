using Metagame.Audio;

namespace RodIroze.Games.Examples;

/// <summary>The board with the example.</summary>
public sealed class EquationWindow : Component
{
    [FromScene] private SymbolFrame _frameA;
    [FromScene] private SymbolFrame _frameOperator;
    [FromScene] private SymbolFrame _frameB;
    [FromScene] private SymbolFrame _frameEqual;
    [FromScene] private SymbolFrame _frameC;
    [FromScene] private Animator _animator;
    [FromScene] private string _showSound = "";
    [FromScene] private string _finishSound = "";
    [Inject] private SceneAudioFxService _audioFx;

    /// <summary>From left to right.</summary>
    public IReadOnlyList<SymbolFrame> Frames => [_frameA, _frameOperator, _frameB, _frameEqual, _frameC];

    public SymbolFrame[] Numbers => [_frameA, _frameB, _frameC];

    public void SetFrames(Equation equation, int correctIndex)
    {
        _frameA.SetText(equation.NumberA);
        // A true minus sign is as wide as the plus.
        _frameOperator.SetText(equation.Operator.Replace('-', '−'));
        _frameB.SetText(equation.NumberB);
        _frameEqual.SetText("=");
        _frameC.SetText(equation.Answer);
        Numbers[correctIndex].SetField();
        Numbers[correctIndex].PlayAnimation();
        _animator.Trigger("Show");
        _audioFx.PlaySound(_showSound);
    }

    /// <summary>The place of the missing number; none when the example is whole.</summary>
    public SymbolFrame? GetInteractableFrame() => Numbers.FirstOrDefault(frame => frame.Interactable);

    public void SetAnswer(Equation equation, int correctIndex)
    {
        string[] numbers = [equation.NumberA, equation.NumberB, equation.Answer];
        Numbers[correctIndex].Fill(numbers[correctIndex]);
        _animator.Trigger("Hide");
        _audioFx.PlaySound(_finishSound);
    }
}
