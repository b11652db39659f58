using QuarnStates.Signals;

namespace QuarnStates.StateComponents;

/// <summary>Beside a state: decides when it begins, or does something then.</summary>
public abstract class QuarnStateComponent : Component
{
    public virtual void Init() { }
}

public interface IQuarnStateInject
{
    void Inject(QuarnStateNode state);
}

/// <summary>This signal chooses the state.</summary>
public class QuarnSignalFilter : QuarnStateComponent, IQuarnStateInject
{
    private QuarnStateNode _state;

    [FromScene] public QuarnSignal signal;

    public virtual void Inject(QuarnStateNode state) => _state = state;

    public override void Init() => _state.onCheck += (_, e) => e.isChecked = e.signal == signal;
}

/// <summary>Sets a trigger when the state begins.</summary>
public class QuarnStateComponentTrigger : QuarnStateComponent, IQuarnStateInject
{
    private QuarnStateNode _stateNode;

    [FromScene] public string trigger = "";
    [FromScene] public Animator animator;

    public virtual void Inject(QuarnStateNode stateNode) => _stateNode = stateNode;

    public override void Init() => _stateNode.onEnterState += (_, _) => animator.Trigger(trigger);
}
