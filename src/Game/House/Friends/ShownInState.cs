using CoreUtils.Core.States;
using Velko.Asyncs;

namespace Zuraverov.Common.Characters;

/// <summary>Something comes shortly after an animator has entered a state, unless it has left it by then.</summary>
public abstract class ShownInState(string state) : Component
{
    private AsyncChain? _chain;

    [FromScene] public StateEventsListener stateListener;
    [FromScene] public string stateName = state;

    /// <summary>Seconds.</summary>
    [FromScene] public float timeout = 0.25f;
    [FromScene] public bool deactivateOnExit = true;

    protected abstract void Show();

    protected abstract void Hide();

    protected override void OnCreated()
    {
        stateListener.onStateEnter += (_, args) =>
        {
            if (!args.stateInfo.Is(stateName))
                return;
            _chain?.Terminate();
            _chain = Planner.Chain(Object).AddTimeout(timeout).AddAction(Show);
        };
        stateListener.onStateExit += (_, args) =>
        {
            if (!args.stateInfo.Is(stateName))
                return;
            _chain?.Terminate();
            if (deactivateOnExit)
                Hide();
        };
    }
}
