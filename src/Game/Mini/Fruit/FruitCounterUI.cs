namespace MiniGames.Games.FruitSlicer;

/// <summary>One goal: the fruit, and how many are still wanted.</summary>
public sealed class FruitCounterUI : Component
{
    [FromScene] private Text counterText;
    [FromScene] private Picture _icon;
    [FromScene] private Animator _animation;

    public FruitModel? fruitModel { get; private set; }

    public void SetupCounter(FruitCount goal)
    {
        fruitModel = goal.fruitModel;
        _icon.Sprite = goal.fruitModel.whole;
        counterText.Value = $"{goal.count}x";
        Object.Active = true;
    }

    public void UpdateCounter(int count)
    {
        counterText.Value = $"{count}x";
        _animation.Trigger(count == 0 ? "AllCollected" : "Collected");
    }
}
