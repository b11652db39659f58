using Quarn.Core;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Juice of a cut fruit runs down the picture behind it.</summary>
public sealed class SliceBlotsEmitter : Component
{
    [FromScene] private FruitSlicerGameController gameController;
    [FromScene] private Particles _particles;
    [FromScene] private RangeFloat _size = new(0.6f, 1.2f);
    [FromScene] private float blobOffsets = 1.6f;
    [FromScene] private float _opacity = 0.45f;
    [FromScene] private float _seconds = 2.2f;

    protected override void OnCreated() => gameController.objectWasSliced += OnFruitSliced;

    private void OnFruitSliced(FruitModel fruitModel, Vector3 position, Vector3 velocity, FruitRelevanceType relevance)
    {
        if (relevance == FruitRelevanceType.Bomb)
            return;
        var blade = Calc.Normal(velocity);
        for (int i = 0; i < fruitModel.blotCount; i++)
            _particles.Emit(position + blade * Dice.Float(-blobOffsets, blobOffsets) + new Vector3(Dice.InCircle(), 0), Vector3.Zero, _size.Random(),
                fruitModel.blotColors.At(Dice.Float(0, 1)).With(_opacity), _seconds, turn: Dice.Float(0, 360));
    }
}
