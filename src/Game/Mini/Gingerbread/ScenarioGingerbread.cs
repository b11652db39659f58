using MiniGames.Core;

namespace MiniGames.Games.Gingerbread;

/// <summary>A step that works on the chosen biscuit.</summary>
public abstract class ScenarioGingerbread : GameScenarioBase
{
    [FromScene] public Gingerbread gingerbread;
    [FromScene] public string defaultGingerbreadId = "Star";

    protected GingerbreadView? gingerbreadView { get; set; }

    public override void OnInit()
    {
        base.OnInit();
        LoadGingerbreadParameters();
    }

    protected void LoadGingerbreadParameters()
    {
        gingerbread.SetId(parameters.GetParameter(ScenarioParametersNames.selectedGingerbreadId, defaultGingerbreadId));
        gingerbreadView = gingerbread.GetView<GingerbreadView>();
    }

    protected void InitGlazeIfNeeded(GradientMapModel defaultGlaze)
    {
        if (gingerbreadView != null && gingerbreadView.selectedGlaze == null)
            gingerbreadView.ApplyGlaze(defaultGlaze);
    }
}
