using Utils.Timeline.Internal;
using Utils.UpdateService;

namespace Utils.Timeline;

/// <summary>Actions after a delay of game time. A scene change drops them.</summary>
public static class ActionsTimeline
{
    private static readonly TimelineService _service = new();

    public static event TimelineEvent? onUpdate
    {
        add
        {
            Updater.Start();
            _service.onUpdate += value;
        }
        remove => _service.onUpdate -= value;
    }

    public static IUpdateListener updateListener => _service;

    public static ActionToken Post(float delay, Action? action)
    {
        Updater.Start();
        return _service.Post(delay, action);
    }

    public static ActionToken Post<T>(float delay, Action<T>? action, T argument)
    {
        Updater.Start();
        return _service.Post(delay, action, argument);
    }

    /// <summary>None of them runs.</summary>
    public static void Clear() => _service.Clear();

    /// <summary>1 at the start, 0 when the action runs, and 1 without a token.</summary>
    public static float GetProgress(ActionToken? token) => token == null ? 1 : _service.GetProgress(token.state);
}
