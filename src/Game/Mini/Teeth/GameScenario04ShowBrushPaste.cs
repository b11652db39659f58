using Velko.Asyncs;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>The chosen tube and the brush of its colour come forward.</summary>
public sealed class GameScenario04ShowBrushPaste : GameScenarioTeeth
{
    [FromScene] public UIPanel panel;
    [FromScene] public SceneObject transformRoot;
    [FromScene] public SceneObject pasteTarget;
    [FromScene] public SceneObject brushTarget;
    [FromScene] public float duration = 1;
    [FromScene] public float timeout = 0.5f;
    [FromScene] public UIPaste[] pastes = [];
    [FromScene] public Brush[] brushes = [];

    public override AsyncChain Execute()
    {
        var color = parameters.GetParameter(TeethParameters.chosenPasteColor, PasteColor.None);
        var brush = Array.Find(brushes, it => it.brushColor == color);
        var chosen = Array.Find(pastes, it => it.pasteColor == color);
        parameters.SetParameter(TeethParameters.chosenBrush, brush);
        parameters.SetParameter(TeethParameters.chosenPaste, chosen);
        foreach (var paste in pastes)
            paste.Object.Active = paste == chosen;
        return Planner.Chain(Object)
            .AddAction(() =>
            {
                Move(chosen, pasteTarget);
                panel.Hide();
            })
            .AddTimeout(timeout)
            .AddFunc(() => Move(brush, brushTarget));
    }

    private AsyncChain Move(Component? it, SceneObject target)
    {
        if (it == null)
            return Planner.Empty();
        it.Object.MoveTo(transformRoot);
        return Planner.Chain(Object).AddTween(() => Glide(it.Object, target, duration));
    }
}
