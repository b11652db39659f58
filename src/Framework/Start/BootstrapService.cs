using Quarn.Core.Asyncs;
using Quarn.Core.Config;

namespace Quarn.Bootstrap;

/// <summary>Loads the core configuration and then lets everybody go on who waits for the start. Nothing can keep them waiting for good.</summary>
public class BootstrapService : IBootstrapService, IInitialize
{
    [Inject] private ICoreConfigLoadService _configLoadService;
    [Inject] private IPromiseInvokerService _promiseInvokerService;
    private readonly List<PromiseCompletionSource> _completions = [];
    private bool _isComplete;

    public void Initialize() => _promiseInvokerService.Invoker.Promise(StartAsync);

    public Promise WaitInitialize()
    {
        if (_isComplete)
            return Promise.Completed;
        var completion = new PromiseCompletionSource();
        _completions.Add(completion);
        return completion.promise;
    }

    private async Promise StartAsync()
    {
        try
        {
            await _configLoadService.LoadConfigAsync();
        }
        catch (Exception error)
        {
            // The game plays without it.
            Log.Error(error);
        }
        // First, for waiters that ask again as soon as they go on.
        _isComplete = true;
        PromiseCompletionSource[] waiting = [.. _completions];
        _completions.Clear();
        foreach (var completion in waiting)
            completion.SetResult();
    }
}
