/*
 * Fills three game scenes with moving things and counts their frames while a finger moves among
 * them. The private Measure is the common path: it starts the scene without a window, lets it run
 * for a while, calls fill, lets eight more seconds pass and then counts. What differs lies in the
 * delegates: fill starts the flood and returns a function that tells how many things there are,
 * and loaded may change the scene once it is loaded.
 */
using MiniGames.Core;
using MiniGames.Games.FruitSlicer;
using MiniGames.Games.Quarn;
using MiniGames.Games.Teeth.ClearTeeth;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Bench;

/// <summary>Frames of the jam and of the space game with thirty things in the air and of the teeth with forty germs, with all their effects, while a finger is busy among them.</summary>
internal static class Flying
{
    public const string Argument = "flying";
    private const int Many = 30;
    private const float FilledSeconds = 8;

    public static void Measure()
    {
        // Until the game itself throws.
        Measure("Jam", startSeconds: 9, () =>
        {
            var game = Scenes.Find<FruitSlicerGameController>()!;
            var model = Assets.Get<FruitSlicerGameModel>("JamFourth")!;
            model.requiredFruitsCount = 10000;
            model.gameSpeed = 0.5f;
            model.fruitList = [new DistributionType { fruitType = FruitRelevanceType.Relevant, count = 1 }, new DistributionType { fruitType = FruitRelevanceType.Irrelevant, count = 1 }];
            // Both ends of the throw duration are the same, which leaves no room for chance.
            model.spawnParams = [new FruitsSpawnParameters { objectsCount = Many, throwDuration = new RangeFloat(3, 3), flyDurationFactor = 0 }];
            game.Object.Promise(game.RunGame, model);
            // A function and not a number, since it is asked again in each counted frame.
            return () => game.ActiveFruits.Count;
        });
        Measure("Space", startSeconds: 0.3f, () =>
        {
            // The limit has equal ends as well, at 31 comets.
            var wave = new HazardSpawnModel { hazardType = new CometModel { speed = new RangeFloat(2, 2.5f) }, count = 3, limit = new RangeFloat(Many + 1, Many + 1) };
            var model = new QuarnDifficultyModel { rounds = [new GameRound { hazardSpawns = [wave], hazardCount = 10000 }] };
            Scenes.Find<GameSpawner>()!.StartSpawn(model);
            return () => Scenes.FindAll<Comet>().Count;
        });
        MeasureGerms();
    }

    public static void MeasureGerms()
    {
        Measure("Teeth", startSeconds: 2, () =>
        {
            var germs = Scenes.Find<BacteriasSpawner>()!;
            var pools = Scenes.FindAll<BacteriasPools>().Find(pools => pools.Object.Name == "All")!.pools;
            // This one refills as well as counts: each call spawns until no pool has a germ left,
            // so those warded off come back in the next frame. The first call comes with the first
            // counted frame, after the eight seconds.
            return () =>
            {
                foreach (var pool in pools)
                    while (pool.HasValue)
                        germs.SpawnAndRun(pool);
                return germs.aliveCount;
            };
        }, BeginWithGerms);
    }

    // The hunt comes after some steps that need a child.
    private static void BeginWithGerms() =>
        Members.Of(typeof(GameScenarioExecutor))["startScenario"].Set(Scenes.Find<GameScenarioExecutor>()!, Scenes.Find<GameScenarioKillBacterias>(inactive: true)!);

    private static void Measure(string scene, float startSeconds, Func<Func<int>> fill, Action? loaded = null)
    {
        using var host = Host.Start(scene, window: false, Directory.CreateTempSubdirectory().FullName);
        Scenes.Loaded += name =>
        {
            // The event tells of other scenes too, and loaded may look only for objects of this
            // one.
            if (name == scene)
                loaded?.Invoke();
        };
        SceneFrames.Pass(host, startSeconds);
        var count = fill();
        SceneFrames.Pass(host, FilledSeconds);
        // The least starts at the highest number, so the first count replaces it.
        int step = 0, most = 0, least = int.MaxValue;
        Fingers.Down(0, Place(0));
        Console.WriteLine(SceneFrames.Count(host, $"{scene} game with much in the air", () =>
        {
            // The finger goes on by a step in each frame, before the things are counted.
            Fingers.Move(0, Place(++step));
            int flying = count();
            (most, least) = (Math.Max(most, flying), Math.Min(least, flying));
        }));
        Console.WriteLine($"  {least} to {most} things flew");
        Fingers.Up(0);
    }

    /// <summary>
    /// Sways around a fifth of the width and seven tenths of the height: x stays between 0.1 and
    /// 0.3, y between 0.65 and 0.75. The two sines differ in pace, about 57 and 90 steps a turn, so
    /// the finger does not run to and fro on one line.
    /// </summary>
    private static Vector2 Place(int step) => new(Screen.Width * (0.2f + 0.1f * MathF.Sin(step * 0.11f)), Screen.Height * (0.7f + 0.05f * MathF.Sin(step * 0.07f)));
}
