using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace MetaGame.MiniGames;

/// <summary>Base of every round of an educational game: a game says what is prepared and how the round is played.</summary>
public abstract class RodIrozEcenario : SceneScenario<RodIrozEceneResult, EduGameArgs>, ISceneScenarioTutorial<EduGameArgs>
{
    /// <summary>Tells the child what to do as soon as it sees the scene. Empty where the game speaks its task itself.</summary>
    [FromScene] private Term _taskVoice;
    [Inject] private QuarnAudio _quarnAudio;

    public virtual void InitTutorial(ISceneTutorial tutorial, EduGameArgs args) => tutorial.SetTutorialEnabled(true);

    public override async Promise<RodIrozEceneResult> Run()
    {
        if (!string.IsNullOrEmpty(_taskVoice.Name))
            Object.Promise(SayTaskAsync);
        return await RunScenario();
    }

    private async Promise SayTaskAsync()
    {
        // The praise for the last round, or the name of the game, may still be under way.
        await _quarnAudio.WaitForVoiceAsync();
        _quarnAudio.Say(_taskVoice);
    }
}
