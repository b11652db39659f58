using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Emotions;

/// <summary>Moves a friend: it comes, fidgets before the mirror, and dances when it is ready.</summary>
public sealed class CharacterAnimationController : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private float _animationTimeoutMin = 2;
    [FromScene] private float _animationTimeoutMax = 4;
    [FromScene] private List<string> _animationNames = ["nod", "look", "hop"];
    [FromScene] private string _startAnimationName = "start";
    [FromScene] private string _finishAnimationName = "finish";

    public void ShowStart() => _animator.Trigger(_startAnimationName);

    public void Finish()
    {
        this.CancelPromise(Animate);
        _animator.Trigger(_finishAnimationName);
    }

    protected override void OnStarted() => this.Promise(Animate);

    private async Promise Animate()
    {
        while (true)
        {
            await Timeline.Delay(Dice.Float(_animationTimeoutMin, _animationTimeoutMax));
            _animator.Trigger(_animationNames[Dice.Int(0, _animationNames.Count)]);
        }
    }
}
