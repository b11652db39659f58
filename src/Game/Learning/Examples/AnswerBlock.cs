using System.Globalization;
using Metagame.Audio;

namespace RodIroze.Games.Examples;

/// <summary>One of the offered numbers, and the place where it lies.</summary>
public sealed class AnswerBlock : Component
{
    [FromScene] private EquationNumber _number;
    [FromScene] private Animator _animator;
    [FromScene] private string _showSound = "";
    [Inject] private SceneAudioFxService _audioFx;

    public EquationNumber Number => _number;

    public void SetText(int value, Action onDrop)
    {
        _number.Text = value.ToString(CultureInfo.InvariantCulture);
        _number.SetActionOnDrop(onDrop);
    }

    public void ShowAnimation()
    {
        _animator.Trigger("Show");
        _audioFx.PlaySound(_showSound);
    }

    public void PlayAnimation() => _animator.Set("Breath", true);

    public void Block()
    {
        _number.IsBlocked = true;
        _animator.Trigger("Hide");
    }
}
