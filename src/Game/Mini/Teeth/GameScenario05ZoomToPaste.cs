using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>All comes nearer, and the brush becomes large enough to paint on.</summary>
public sealed class GameScenario05ZoomToPaste : GameScenarioTeeth
{
    /// <summary>The flat scenery: it moves instead of the camera.</summary>
    [FromScene] public SceneObject cameraMain;
    [FromScene] public SceneObject cameraTarget;
    [FromScene] public SceneObject pasteTarget;
    [FromScene] public SceneObject brushTarget;
    [FromScene] public float duration = 1;
    [FromScene] public AudioModel? zoomInSound, showPastaSound;

    public override AsyncChain Execute()
    {
        var brush = parameters.GetParameter<Brush?>(TeethParameters.chosenBrush, null);
        var paste = parameters.GetParameter<UIPaste?>(TeethParameters.chosenPaste, null);
        return Planner.Chain(Object)
            .AddAction(() => _soundController.Play(zoomInSound))
            .AddTween(() =>
            {
                var line = Tween.Line().With(Glide(cameraMain, cameraTarget, duration));
                if (brush != null)
                    line.With(Glide(brush.Object, brushTarget, duration));
                if (paste != null)
                    line.With(Glide(paste.Object, pasteTarget, duration));
                return line;
            })
            .AddAction(() => _soundController.Play(showPastaSound));
    }
}
