using MetaGame.Tutorials;
using MiniGames.Core;
using Utils.Motions.Core;
using Utils.Tutorial;
using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The child taps the shape that it wants to bake.</summary>
public sealed class ScenarioGingerbreadSelect : GameScenarioBase
{
    [FromScene] public GingerbreadSelect[] gingerbread = [];
    [FromScene] public float selectedMoveDuration = 0.5f;
    [FromScene] public float selectedFadeDuration = 0.5f;
    [FromScene] public SceneObject selectedTarget;

    /// <summary>Dims what is not to be chosen.</summary>
    [FromScene] public Picture fader;
    [FromScene] private PointClickTouchTutorial _tutorial;
    [FromScene] private SpokenHelp _help;
    private GingerbreadSelect? _selected;

    public override AsyncChain Execute()
    {
        foreach (var shape in gingerbread)
            shape.onClick += Select;
        _help.Begin();
        _tutorial.StartTutorial();
        return Planner.Chain(Object)
            .AddAwait(info => info.IsComplete = _selected != null)
            .AddAction(EndHelp)
            .AddFunc(() => Finish(_selected!));
    }

    /// <summary>A choice that is cut short falls on the first shape: the later steps need one.</summary>
    public override void Terminate()
    {
        base.Terminate();
        EndHelp();
        parameters.SetParameter(ScenarioParametersNames.selectedGingerbreadId, (_selected ??= gingerbread[0]).id);
    }

    private void EndHelp()
    {
        _help.End();
        _tutorial.StopTutorial();
    }

    private void Select(GingerbreadSelect sender, MotionEntryEventArgs e) => _selected ??= sender;

    private AsyncChain Finish(GingerbreadSelect selected)
    {
        foreach (var other in gingerbread)
            if (other != selected)
                other.Hide();
        selected.Finish();
        parameters.SetParameter(ScenarioParametersNames.selectedGingerbreadId, selected.id);
        return Planner.Chain()
            .AddFunc(() => selected.MoveToTarget(selectedTarget, selectedMoveDuration))
            .AddTween(() => Tween.Fade(fader, 0, selectedFadeDuration));
    }
}
