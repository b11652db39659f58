using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>Shows an exit menu while a scene is played. Leaving through it ends the play with the default result.</summary>
public abstract class ExitMenuRunner<TResult, TArgs> : ScenarioRunner<TResult, TArgs>
{
    private readonly IExitMenu _exitMenu;

    protected ExitMenuRunner(IExitMenu exitMenu)
    {
        _exitMenu = exitMenu;
        _exitMenu.Exit += Cancel;
    }

    public override void Dispose()
    {
        base.Dispose();
        _exitMenu.Exit -= Cancel;
        // A play that was ended from outside has not hidden it.
        _exitMenu.SetVisible(false);
        GC.SuppressFinalize(this);
    }

    protected override async Promise BeforeRun()
    {
        await base.BeforeRun();
        _exitMenu.SetVisible(true);
    }

    protected override async Promise AfterRun(TResult result)
    {
        await base.AfterRun(result);
        _exitMenu.SetVisible(false);
    }

    protected override void Finish()
    {
        base.Finish();
        _exitMenu.SetVisible(false);
    }
}
