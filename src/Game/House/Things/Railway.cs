using Quarn.Core.Collections;
using Velko.Asyncs;
using Zuraverov.Common.Bindings;

namespace Zuraverov.Childroom;

/// <summary>When each train is on the platform of its colour, all ride once round. Then they get new colours and hop off.</summary>
public sealed class Railway : Component
{
    private int _colors;

    [FromScene] public Train[] trains = [];

    /// <summary>Each for the train of the same number.</summary>
    [FromScene] public Picture[] platforms = [];

    /// <summary>The same colours in the same order.</summary>
    [FromScene] public Sprite[] trainMaterials = [], platformTrainMaterials = [];

    /// <summary>The tunnels at both ends.</summary>
    [FromScene] public SceneObject[] trainRoutePoints = [];

    /// <summary>Where trains may land; at least one for each.</summary>
    [FromScene] public SceneObject[] itemsPositions = [];

    /// <summary>Seconds.</summary>
    [FromScene] public float trainMovementDuration = 5, throwDuration = 1, landingSeconds = 0.5f;
    [FromScene] public Speaker speaker;
    [FromScene] private ItemsStateUserObject _houseItems;

    /// <summary>Which colour the first train has; the others have the next ones.</summary>
    public int colors
    {
        get => _colors;
        set
        {
            _colors = Math.Clamp(value, 0, trainMaterials.Length - 1);
            for (int i = 0; i < trains.Length; i++)
            {
                int color = (i + _colors) % trainMaterials.Length;
                trains[i].meshRenderer.Sprite = trainMaterials[color];
                platforms[i].Sprite = platformTrainMaterials[color];
            }
        }
    }

    // Also when the house opens: they may have been left on their platforms.
    protected override void OnStarted()
    {
        TestKeys.Pressed += OnTestKey;
        foreach (var train in trains)
            train.onCorrectTrainSnap += RideWhenAllAreRight;
        foreach (var train in trains)
            train.CheckTrainSnapping();
    }

    protected override void OnDestroyed() => TestKeys.Pressed -= OnTestKey;

    private void OnTestKey(char letter)
    {
        if (letter == 'a')
            UpdateMaterials();
        else if (letter == 'g')
            ThrowTrain();
    }

    private void RideWhenAllAreRight()
    {
        if (Array.TrueForAll(trains, train => train.inCorrectPlatform))
            Planner.Chain(Object).AddTimeout(1).AddAction(StartTrainMoving).AddTimeout(trainMovementDuration).AddAction(UpdateMaterials).AddAction(ThrowTrain)
                .AddTimeout(throwDuration + landingSeconds).AddAction(_houseItems.Save);
    }

    private void StartTrainMoving()
    {
        speaker.Play();
        foreach (var train in trains)
            train.Ride(trainRoutePoints[0].Position.X, trainRoutePoints[1].Position.X, trainMovementDuration);
    }

    // Each gets another than before.
    private void UpdateMaterials() => colors = (colors + Dice.Int(1, trainMaterials.Length)) % trainMaterials.Length;

    private void ThrowTrain()
    {
        var free = itemsPositions.ToList();
        foreach (var train in trains)
        {
            train.Free();
            Chest.Throw(train.motionEntry, free.RemoveRandom()!.Position, throwDuration, 0.5f);
        }
    }
}
