using MetaGame;
using Metagame.Audio;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace CreativeGames;

/// <summary>The child goes on with what it has chosen until it is content; then that is celebrated.</summary>
public abstract class CreateScenario : CreativeGameScenario, ISceneScenarioFinish
{
    private readonly PromiseCompletionSource<VoidType> _completion = new();
    [FromScene] private VoiceLine _invitation;
    [Inject] protected GameEnding _ending;

    public override async Promise<VoidType> RunScenario()
    {
        _invitation.Say();
        await _completion.promise;
        await CelebrateAsync();
        await _ending.WaitUntilSeenAsync();
        return default;
    }

    /// <summary>Saves, also when the child leaves early.</summary>
    public abstract void Finish();

    /// <summary>The child is content.</summary>
    protected void Complete() => _completion.SetResult(default);

    protected abstract Promise CelebrateAsync();
}
