using Mechanics.RateUs;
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

    public override AsyncChain Execute()
    {
        praiseUserObject.Load();
        if (characters.Length > 0)
            ShowNext(praiseUserObject.model);
        return Planner.Chain(Object).AddPromise(rateUsNotificator.CheckShowWindow).AddTimeout(duration);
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
