using Utils.Movers.Core.LerpMove;
using Utils.Timeline;

namespace Utils.UpdateService;

/// <summary>The hidden object that steps the updater, in all scenes.</summary>
public class UpdateServiceComponent : Component
{
    public const string TimelineName = "UpdateService";

    private static UpdateServiceComponent? _instance;
    private UpdateServiceInternal _service;

    public static void Init(UpdateServiceInternal service)
    {
        if (_instance != null)
            return;
        var place = new SceneObject(TimelineName);
        place.Survive();
        _instance = place.Add<UpdateServiceComponent>();
        _instance._service = service;
    }

    protected override void OnFrame() => _service.Update(Clock.Delta);

    protected override void OnStep() => _service.FixedUpdate(Clock.Delta);

    protected override void OnDestroyed()
    {
        // The program has ended; the next one in this process must not find its leftovers.
        ActionsTimeline.Clear();
        LerpMover.Clear();
    }
}
