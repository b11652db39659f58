namespace QuarnStates.Signals;

/// <summary>Gives all of a scene one router.</summary>
public class QuarnSignalsInjector : Component
{
    [FromScene] public QuarnSignalsRouter quarnSignalsRouter;

    protected override void OnCreated()
    {
        foreach (var part in Scenes.FindAll<IQuarnSignalsRouterInject>())
            part.Inject(quarnSignalsRouter);
        foreach (var part in Scenes.FindAll<IQuarnSignalsInit>())
            part.InitSignals();
    }
}
