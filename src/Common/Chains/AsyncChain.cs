using Quarn.Core;
using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

/// <summary>
/// Steps that follow one another, each of them one or more commands that run together. A step that ends lets the next one start in
/// the same frame. The planner makes chains and moves them on.
/// </summary>
public sealed partial class AsyncChain : AsyncState
{
    private readonly PlannerComponent _planner;
    private readonly Queue<List<AsyncCommand>> _commands = [];
    private List<AsyncCommand>? _actualCommand, _last;
    private SceneObject? _owner;
    private IDisposable? _end;

    internal AsyncChain(PlannerComponent planner)
    {
        _planner = planner;
        SetLayer(AsyncLayer.Game);
    }

    /// <summary>Its name in the log.</summary>
    public string? id { get; private set; }

    /// <summary>An error has ended it, or a chain that it waited for. Whoever waits goes on all the same.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Ended from outside. Whoever waits for it goes on all the same.</summary>
    public bool IsTerminated { get; private set; }

    internal AsyncLayer layer { get; private set; }

    public AsyncChain WithId(string id)
    {
        this.id = id;
        return this;
    }

    public AsyncChain AsCutScene() => SetLayer(AsyncLayer.CutScene);

    /// <summary>Goes on when the scene changes.</summary>
    public AsyncChain AsLoading() => SetLayer(AsyncLayer.Loading);

    /// <summary>Ends with that object, and no longer with another.</summary>
    public void Bind(SceneObject? owner)
    {
        if (_end != null)
            _owner?.Disown(_end);
        _owner = owner;
        _end = owner?.Own(new DisposableCallback(Terminate));
    }

    /// <summary>Nothing to do here: the planner moves every chain on, also one that another chain waits for.</summary>
    public override void Update() { }

    /// <summary>Ends what runs and drops what waits. Whoever waits for the chain goes on after the planner's next round.</summary>
    public override void Terminate()
    {
        IsTerminated = true;
        Bind(null);
        var running = _actualCommand?.ToArray() ?? [];
        _actualCommand?.Clear();
        foreach (var command in running)
            Guard.Run(command.Terminate);
        while (_commands.TryDequeue(out var step))
            foreach (var command in step)
                command.ReportChainTerminated();
    }

    public override void ReportComplete()
    {
        // Also after an error, or a chain that waits for this one would wait for ever.
        isComplete = true;
        base.ReportComplete();
        Bind(null);
    }

    internal AsyncChain AddCommand(AsyncCommand command)
    {
        _last = [command];
        _commands.Enqueue(_last);
        return this;
    }

    /// <summary>Beside the last step that hasn't started.</summary>
    internal AsyncChain JoinCommand(AsyncCommand command)
    {
        if (_commands.Count == 0)
            return AddCommand(command);
        _last!.Add(command);
        return this;
    }

    /// <summary>One frame further. False: an error has ended it.</summary>
    internal bool UpdateChain()
    {
        while (true)
        {
            if (_actualCommand != null)
            {
                if (!UpdateStates(_actualCommand))
                    return false;
                if (_actualCommand.Count > 0)
                    return true;
            }
            isComplete = !_commands.TryDequeue(out _actualCommand);
            if (isComplete)
                return true;
            if (!Start(_actualCommand!))
                return false;
        }
    }

    // A command may end its own chain, which empties the step under way.
    private bool Start(List<AsyncCommand> step) => ForEach(step, static command => command.Start());

    private bool UpdateStates(List<AsyncCommand> step)
    {
        bool isWell = ForEach(step, static command => command.state!.Update());
        for (int i = 0; i < step.Count; i++)
            if (step[i].state is { isComplete: true } state)
            {
                step.RemoveAt(i--);
                HasFailed |= state is AsyncChain { HasFailed: true };
                Guard.Run(state.ReportComplete);
            }
        return isWell;
    }

    /// <summary>One that fails leaves the step and stops none of the others.</summary>
    private bool ForEach(List<AsyncCommand> step, Action<AsyncCommand> act)
    {
        bool isWell = true;
        for (int i = 0; i < step.Count; i++)
        {
            var command = step[i];
            try
            {
                act(command);
            }
            catch (Exception error)
            {
                // As text: a chain ends with its object, so a thing that is gone is never the quiet end of its own owner.
                Log.Error(error.ToString(), id ?? (object?)_owner);
                HasFailed = true;
                isWell = false;
                if (step.Remove(command))
                    i--;
            }
        }
        return isWell;
    }

    private AsyncChain SetLayer(AsyncLayer newlayer)
    {
        if (newlayer == layer)
            return this;
        var old = layer;
        layer = newlayer;
        _planner.GetLayer(newlayer).Inc();
        if (old != AsyncLayer.None)
            _planner.GetLayer(old).Dec();
        return this;
    }
}
