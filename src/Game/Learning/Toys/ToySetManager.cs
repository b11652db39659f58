namespace RodIroze.Games.MixMixBox;

/// <summary>Brings the round's toys, in a colour and a direction left to chance.</summary>
public abstract class ToySetManager<TSet> : Component where TSet : Component, IToySet
{
    private const int Colors = 4;

    [FromScene] private ToySetFactory<TSet> _toyFactory;

    public TSet Controller { get; private set; }

    public void Init(string toyName)
    {
        Controller = _toyFactory.GetToy(toyName);
        Controller.Init(tinyToBig: Dice.Int(0, 2) == 0, color: Dice.Int(0, Colors));
    }
}
