namespace RodIroze.Games.Snake;

public sealed class FoodAnimator : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _correctParameter = "Correct";
    [FromScene] private string _spatTrigger = "Spat";
    [FromScene] private string _eatTrigger = "Eat";
    [FromScene] private string _respawnTrigger = "Respawn";

    /// <summary>It is what the worm wants now.</summary>
    public void SetCorrect(bool isCorrect) => _animator.Set(_correctParameter, isCorrect);

    public void Eat() => Trigger(_eatTrigger);

    public void Spat() => Trigger(_spatTrigger);

    public void Respawn() => Trigger(_respawnTrigger);

    private void Trigger(string name)
    {
        _animator.Reset(_spatTrigger);
        _animator.Reset(_eatTrigger);
        _animator.Reset(_respawnTrigger);
        _animator.Trigger(name);
    }
}
