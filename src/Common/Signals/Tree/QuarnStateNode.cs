using QuarnStates.Signals;
using QuarnStates.StateComponents;

namespace QuarnStates;

public delegate void QuarnStateEvent(QuarnStateNode sender, QuarnStateEventArgs e);

public delegate void QuarnStateCheckEvent(QuarnStateNode sender, QuarnStateCheckEventArgs e);

public class QuarnStateEventArgs;

/// <summary>Filled anew for each question.</summary>
public class QuarnStateCheckEventArgs
{
    public bool isChecked;
    public QuarnSignal signal = null!;
}

/// <summary>A state in a tree of states. Signals choose it, as its filters say.</summary>
[Needs(typeof(QuarnStatesController))]
public class QuarnStateNode : Component
{
    private readonly QuarnStateEventArgs _quarnStateEventArgs = new();
    private readonly QuarnStateCheckEventArgs _quarnStateCheckEventArgs = new();

    public event QuarnStateEvent? onEnterState;

    public event QuarnStateEvent? onExitState;

    public event QuarnStateCheckEvent? onCheck;

    public QuarnStatesController childsStatesController { get; private set; }

    public void Init()
    {
        childsStatesController = Object.Get<QuarnStatesController>()!;
        childsStatesController.Init();
        var components = Object.GetAll<QuarnStateComponent>();
        foreach (var component in components.OfType<IQuarnStateInject>())
            component.Inject(this);
        foreach (var component in components)
            component.Init();
    }

    public bool CheckSignal(QuarnSignal signal)
    {
        (_quarnStateCheckEventArgs.isChecked, _quarnStateCheckEventArgs.signal) = (false, signal);
        onCheck?.Invoke(this, _quarnStateCheckEventArgs);
        return _quarnStateCheckEventArgs.isChecked;
    }

    public void OnEnterState() => onEnterState?.Invoke(this, _quarnStateEventArgs);

    public void OnExitState() => onExitState?.Invoke(this, _quarnStateEventArgs);
}
