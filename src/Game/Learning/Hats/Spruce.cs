/// <summary>The friendly tree in the middle. Its branches bob when a hat lands beside them.</summary>
public sealed class Spruce : Component
{
    [FromScene] private int _layers = 5;
    [FromScene] private Animator _animator;

    public void Drop(string dropTrigger) => _animator.Trigger(dropTrigger);

    // Each branch moves at its own time.
    protected override void OnStarted()
    {
        for (int layer = 0; layer < _layers; layer++)
            _animator.Play(_animator.State(layer).Name, layer, Dice.Float(0, 1));
    }
}
