using MiniGames.Core;
using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The chosen biscuit comes alive.</summary>
public sealed class ScenarioGingerbreadIntro : GameScenarioBase
{
    [FromScene] public Gingerbread gingerbread;
    [FromScene] public IntroAnimationListener introAnimationListener;
    private bool _complete;

    public override void OnInit()
    {
        base.OnInit();
        gingerbread.SetId(parameters.GetParameter(ScenarioParametersNames.selectedGingerbreadId, ""));
    }

    public override AsyncChain Execute()
    {
        _complete = false;
        introAnimationListener.onIntroAnimationFinish += () => _complete = true;
        return Planner.Chain(Object).AddAwait(info => info.IsComplete = _complete);
    }
}
