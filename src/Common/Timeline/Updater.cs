using Utils.Movers.Core.LerpMove;
using Utils.Timeline;

namespace Utils.UpdateService;

/// <summary>The game's own frame clock. Delayed actions run first, then what glides towards its target.</summary>
public static class Updater
{
    private static readonly UpdateServiceInternal _service = CreateService();

    public static void AddListener(IUpdateListener listener)
    {
        Start();
        _service.AddListener(listener);
    }

    public static void RemoveListener(IUpdateListener listener)
    {
        Start();
        _service.RemoveListener(listener);
    }

    public static void ClearListeners()
    {
        Start();
        _service.ClearListeners();
    }

    /// <summary>Makes sure that frames arrive. Whoever waits for one calls it.</summary>
    internal static void Start() => UpdateServiceComponent.Init(_service);

    private static UpdateServiceInternal CreateService()
    {
        var service = new UpdateServiceInternal();
        service.AddListener(ActionsTimeline.updateListener);
        service.AddListener(LerpMover.updateListener);
        return service;
    }
}
