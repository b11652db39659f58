/*
 * Shows the panel while the tubes jump to their places, each starting a little after the one
 * before. When all have landed, they are hidden and the tubes to choose appear where they stand.
 */
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>The tubes hop onto the shelf, one after the other.</summary>
public sealed class GameScenario02ShowBrushes : GameScenarioTeeth
{
    // The sound comes shortly before the tube lands.
    private const float SoundShare = 0.8f;

    [FromScene] public UIPanel panel;
    [FromScene] public SceneObject[] teethPastes = [];

    /// <summary>The tubes to choose, which then take the place of those.</summary>
    [FromScene] public SceneObject[] targets = [];
    [FromScene] public SceneObject targetsRoot;
    [FromScene] public float jumpHeight = 0.1f;
    [FromScene] public float jumpTimeout = 0.5f;
    [FromScene] public float jumpDuration = 1;
    [FromScene] public AudioModel? showPastaSound;

    public override AsyncChain Execute() => Planner.Chain(Object).AddTween(panel.Show).JoinFunc(MoveTeethPastes);

    private AsyncChain MoveTeethPastes()
    {
        // The shorter list decides; tubes without a partner are left as they are.
        int count = Math.Min(teethPastes.Length, targets.Length);
        // The empty step gives the first join something to join.
        var chain = Planner.Chain(Object).AddEmpty();
        for (int i = 0; i < count; i++)
            chain.JoinFunc(MoveTeethPaste, i);
        // Added after the joined moves, so no tube is replaced before the last has landed. With
        // three tubes and the default times that is at 2 × 0.5 + 1 = 2.
        for (int i = 0; i < count; i++)
            chain.AddAction(ReplacePaste, teethPastes[i], targets[i]);
        return chain;
    }

    private AsyncChain MoveTeethPaste(int place)
    {
        SceneObject paste = teethPastes[place], target = targets[place];
        // A local scale depends on the parent, so the tube changes its parent before it is scaled
        // to the target's.
        paste.MoveTo(targetsRoot);
        // The sound has a chain of its own, which runs beside the jump instead of delaying it. By
        // default it plays 0.8 after the tube takes off.
        return Planner.Chain(Object)
            .AddTimeout(place * jumpTimeout)
            .AddAction(() => Planner.Chain(Object).AddTimeout(jumpDuration * SoundShare).AddAction(() => _soundController.Play(showPastaSound)))
            .AddTween(() => Tween.Line()
                .With(Tween.Jump(paste, target.Position, jumpHeight, jumpDuration).By(Ease.InOutCubic))
                .With(Tween.Scale(paste, target.LocalScale, jumpDuration))
                .With(Tween.Turn(paste, target.Angles, jumpDuration)));
    }

    private static void ReplacePaste(SceneObject paste, SceneObject target)
    {
        paste.Active = false;
        target.Active = true;
    }
}
