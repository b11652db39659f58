using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>A pattern is piped onto the glaze.</summary>
public sealed class ScenarioGingerbreadSelectPattern : ScenarioGingerbreadPicker
{
    [FromScene] public UITogglePattern[] togglesPatterns = [];
    [FromScene] public UIGradientImage[] gradientImages = [];
    [FromScene] public int channel;

    public override void OnInit()
    {
        base.OnInit();
        foreach (var toggle in togglesPatterns)
            toggle.channel = channel;
        if (gingerbreadView == null || gingerbreadView.selectedGlaze is not { } glaze)
            return;
        foreach (var image in gradientImages)
            image.SetGradient(glaze);
        foreach (var toggle in togglesPatterns)
            toggle.patternImage.Color = glaze.icing;
    }

    protected override void AwaitActivation(AsyncStateInfo state) => state.IsComplete = gingerbreadView == null || gingerbreadView.HasChannel(channel);
}
