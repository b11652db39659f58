using Quarn.Core;

namespace MiniGames.Games.FruitSlicer;

/// <summary>The juice of a cut fruit: drops fly, and blots run down the picture behind.</summary>
public sealed class SliceSplashes : Component
{
    [FromScene] private FruitSlicerGameController gameController;
    [FromScene] private Particles _drops;
    [FromScene] private Particles _blots;
    [FromScene] private int dropsCount = 4;
    [FromScene] private RangeFloat startSpeed = new(3, 6);
    [FromScene] private float speedSpread = 2.5f;
    [FromScene] private RangeFloat upSpeed = new(2, 5);
    [FromScene] private RangeFloat dropsSize = new(0.5f, 0.9f);
    [FromScene] private RangeFloat _blotsSize = new(0.6f, 1.2f);
    [FromScene] private float blobOffsets = 1.6f;
    [FromScene] private float _dropSeconds = 0.9f;
    [FromScene] private float _blotSeconds = 2.2f;

    protected override void OnCreated() => gameController.objectWasSliced += OnFruitSliced;

    private void OnFruitSliced(FruitModel fruitModel, Vector3 position, Vector3 velocity, FruitRelevanceType relevance)
    {
        if (relevance == FruitRelevanceType.Bomb)
            return;
        var blade = Calc.Normal(velocity);
        for (int i = 0; i < dropsCount; i++)
        {
            // Most fly on with the finger, some back.
            var speed = blade * (startSpeed.Random() * (Dice.Float(0, 1) > 0.33f ? 1 : -1));
            speed += new Vector3(Dice.InCircle() * speedSpread, 0) + Vector3.UnitY * upSpeed.Random();
            _drops.Emit(position, speed, dropsSize.Random(), fruitModel.juiceColor, _dropSeconds, turn: Dice.Float(0, 360));
        }
        for (int i = 0; i < fruitModel.blotCount; i++)
            _blots.Emit(position + blade * Dice.Float(-blobOffsets, blobOffsets) + new Vector3(Dice.InCircle(), 0), Vector3.Zero, _blotsSize.Random(),
                fruitModel.juiceColor.With(0.45f), _blotSeconds, turn: Dice.Float(0, 360));
    }
}
