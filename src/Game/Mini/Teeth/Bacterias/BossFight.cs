using Quarn.Core.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>The end of the hunt: a large one with little ones in its belly, or one that hides behind the teeth among others.</summary>
public sealed class BossFight : Component
{
    private bool _isHiding;

    [FromScene] public KillBacteriasUserData userData;
    [FromScene] public bool enableBoss = true, enableHidingBoss = true;
    [FromScene] public GameModelKillBacteriasBase bossModel;
    [FromScene] public GameModelKillBacteriasHidingBoss[] hidingBossModel = [];

    /// <summary>Who comes in one game after the other: 0 is the boss, 1 the one that hides.</summary>
    [FromScene] public int[] bossRandomList = [0, 1, 0, 0, 1, 1, 0, 1, 0, 1, 0, 0, 1, 1];

    /// <summary>Each announces its boss.</summary>
    [FromScene] public SceneObject bossCutSceneObject, hidingBossCutSceneObject;
    [FromScene] public float cutSceneDuration = 1.8f;
    [FromScene] public AudioModel? dangerSound;
    [FromScene] public BacteriasSpawner bacteriasSpawner;
    [Inject] private ISoundController _soundController;

    public bool IsWanted => enableBoss || enableHidingBoss;

    /// <summary>At the start of each game, so that the next one has the next boss even if this one is left early.</summary>
    public void Choose()
    {
        bool isHiding = bossRandomList[userData.QueryBossIndex(bossRandomList.Length)] != 0;
        _isHiding = enableHidingBoss && (isHiding || !enableBoss);
    }

    public async Promise RunAsync()
    {
        _soundController.Play(dangerSound);
        var cutScene = _isHiding ? hidingBossCutSceneObject : bossCutSceneObject;
        cutScene.Active = true;
        await Timeline.Delay(cutSceneDuration);
        cutScene.Active = false;
        bacteriasSpawner.allowSpawn = true;
        if (!_isHiding)
        {
            await RunBoss();
            return;
        }
        foreach (var model in hidingBossModel)
            await RunHidingBoss(model);
    }

    private async Promise RunBoss()
    {
        bacteriasSpawner.SpawnAndRun(bossModel.pools.QueryPool());
        // With the little ones that hop out of it.
        while (bacteriasSpawner.aliveCount > 0)
            await Timeline.SkipFrame();
    }

    private async Promise RunHidingBoss(GameModelKillBacteriasHidingBoss model)
    {
        model.places.Shuffle();
        List<Bacteria> fakes = [.. Enumerable.Range(0, model.fakesCount).Select(_ => Hide(model.fakesPools, model.places)).OfType<Bacteria>()];
        var master = Hide(model.pools, model.places);
        while (master != null && bacteriasSpawner.IsAlive(master))
            await Timeline.SkipFrame();
        foreach (var fake in fakes)
            if (bacteriasSpawner.IsPlaying(fake))
                fake.behaviour.Kill();
    }

    private Bacteria? Hide(BacteriasPools pools, SpawnPlacesRoll places)
    {
        if (bacteriasSpawner.Spawn(pools.QueryPool()) is not { } bacteria)
            return null;
        bacteria.behaviour.ReportEvent(places.Query());
        bacteriasSpawner.Run(bacteria);
        return bacteria;
    }
}
