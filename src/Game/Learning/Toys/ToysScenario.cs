using MetaGame.MiniGames;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.MixMixBox;

/// <summary>What the rounds with toys have in common: which toys come, and the party when all are where they belong.</summary>
public abstract class ToysScenario : RodIrozEcenario
{
    [FromScene] private RoundCombinations _roundCombinations;
    [FromScene] private float _beforeAnimationDelay = 0.2f;
    [FromScene] private float _finishAnimationDelay = 0.3f;
    [FromScene] private Character _friend;
    [Inject] private AreaRaycaster _raycaster;
    [Inject] private MixMixBoxAudioFxService _audioFx;

    protected abstract IToySet ToySet { get; }

    public override bool IsForTaps => false;

    protected string RandomToyName => _roundCombinations.Rouds[Args.Index].RandomToyName;

    protected Character Friend => _friend;

    protected MixMixBoxAudioFxService AudioFx => _audioFx;

    public override Promise<RodIrozEceneResult> Run()
    {
        _friend.WaveAsync().Forget();
        return base.Run();
    }

    protected override void OnCreated() => _raycaster.Enabled = false;

    protected void EnableTouch() => _raycaster.Enabled = true;

    protected async Promise<RodIrozEceneResult> PlayAsync()
    {
        EnableTouch();
        return await Completion;
    }

    protected void CheckFinish()
    {
        if (ToySet.CheckFinish())
            Object.Promise(Finish);
    }

    private async Promise Finish()
    {
        Solve();
        _raycaster.Enabled = false;
        await Timeline.Delay(_beforeAnimationDelay);
        _audioFx.PlayFinishSound();
        _friend.CheerAsync().Forget();
        // The toys go on being glad while the star flies.
        Object.Promise(ToySet.FinishSequence);
        await Timeline.Delay(_finishAnimationDelay);
        Complete();
    }
}
