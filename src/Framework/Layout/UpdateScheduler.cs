namespace Quarn.Controls.Layout;

/// <summary>Work that waits for the end of this or a later layout.</summary>
internal sealed class UpdateScheduler
{
    private readonly List<(int Frame, Action Action)> _actions = [];

    /// <summary>`frame` runs pass before its own.</summary>
    public void Schedule(Action action, int frame) => _actions.Add((frame, action));

    public void Run()
    {
        for (int i = _actions.Count - 1; i >= 0; i--)
        {
            var (frame, action) = _actions[i];
            if (frame > 0)
            {
                _actions[i] = (frame - 1, action);
                continue;
            }
            _actions.RemoveAt(i);
            action();
        }
    }
}
