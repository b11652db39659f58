using Mechanics.RateUs;
using MetaGame;
using Metagame.Audio;
using MiniGames.Core;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Praise;

/// <summary>One of several friends praises the child.</summary>
public sealed class GameScenarioPraise : GameScenarioBase
{
    [FromScene] private float duration = 15;
    [FromScene] private SceneObject[] characters = [];
    [FromScene] private PraiseUserObject praiseUserObject;
    [FromScene] private RateUsNotificator rateUsNotificator;
    [FromScene] private VoiceLine _words;
    [Inject] private GameEnding _ending;

    public override AsyncChain Execute()
    {
        praiseUserObject.Load();
        if (characters.Length > 0)
            ShowNext(praiseUserObject.model);
        return Planner.Chain(Object).AddPromise(PraiseAsync).AddPromise(rateUsNotificator.CheckShowWindow).AddTimeout(duration);
    }

    private async Promise PraiseAsync()
    {
        await _ending.PraiseAsync(_words);
        // The parents' window would lie over what the child has made.
        await _ending.WaitUntilSeenAsync();
    }

    private void ShowNext(PraiseUserModel turns)
    {
        int shown = turns.characterIndex % characters.Length;
        for (int i = 0; i < characters.Length; i++)
            characters[i].Active = i == shown;
        characters[shown].Find<Character>()?.CheerAsync().Forget();
        turns.characterIndex = (shown + 1) % characters.Length;
        praiseUserObject.Save();
    }
}
