using Quarn.Core;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Drops fly from a cut fruit.</summary>
public sealed class JuiceDropsEmitter : Component
{
    [FromScene] private FruitSlicerGameController gameController;
    [FromScene] private Particles _particles;
    [FromScene] private int dropsCount = 4;
    [FromScene] private float startPosOffset = 0.5f;
    [FromScene] private RangeFloat startSpeed = new(3, 6);
    [FromScene] private float speedSpread = 2.5f;
    [FromScene] private RangeFloat upSpeed = new(2, 5);
    [FromScene] private RangeFloat dropsSize = new(0.5f, 0.9f);
    [FromScene] private float _seconds = 0.9f;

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
            _particles.Emit(position + blade * (startPosOffset * Dice.Float(0, 1)), speed, dropsSize.Random(), fruitModel.juiceColor, _seconds, turn: Dice.Float(0, 360));
        }
    }
}
