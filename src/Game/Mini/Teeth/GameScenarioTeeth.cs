using MetaGame.Tutorials;
using MiniGames.Core;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>What the steps of this game have in common.</summary>
public abstract class GameScenarioTeeth : GameScenarioBase
{
    [Inject] protected TeethAnalytics _analytics;
    [Inject] protected ISoundController _soundController;

    // Of the steps in which the child has something to do.
    private SpokenHelp? _help;

    public override void Terminate()
    {
        base.Terminate();
        EndHelp();
    }

    protected void BeginHelp()
    {
        if (_help != null)
            _help.Begin();
    }

    protected void EndHelp()
    {
        if (_help != null)
            _help.End();
    }

    /// <summary>The child has done nothing for long.</summary>
    protected virtual void ShowHand() { }

    protected override void OnCreated()
    {
        _help = Object.Get<SpokenHelp>();
        if (_help != null)
            _help.onHand += ShowHand;
    }

    /// <summary>Of the brushes below it only that with the colour of the paste is seen.</summary>
    protected static void ShowBrush(SceneObject brushes, PasteColor color)
    {
        foreach (var brush in brushes.FindAll<Brush>(inactive: true))
            brush.Object.Active = brush.brushColor == color;
    }

    /// <summary>It takes the place, the turn and the size of the target.</summary>
    protected static Tween Glide(SceneObject it, SceneObject target, float duration) => Tween.Line()
        .With(Tween.Move(it, target.Position, duration))
        .With(Tween.Turn(it, target.Angles, duration))
        .With(Tween.Scale(it, target.LocalScale, duration));
}
