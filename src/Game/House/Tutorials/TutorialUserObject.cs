using QuarnUser;

namespace Zuraverov.Tutorials;

/// <summary>What the child has been shown.</summary>
public sealed class TutorialUserModel : UserModel
{
    public bool isStartCutSceneFinish;
    public bool isStartTutorialFinish;
    public TutorialState[] tutorialStates = [];
}

public sealed class TutorialState
{
    public string id = "";

    /// <summary>How often it was shown.</summary>
    public int counter;
}

public interface ITutorialState
{
    TutorialState tutorialState { get; set; }

    string GetId();
}

/// <summary>Remembers which hints the child has seen, and how often.</summary>
public sealed class TutorialUserObject : LocalUserModel<TutorialUserModel>
{
    /// <summary>Saved counters and hints in the scene become one: whoever counts on changes what is saved next.</summary>
    public void Sync(IEnumerable<ITutorialState> tutorials)
    {
        var states = new Dictionary<string, TutorialState>();
        foreach (var state in model.tutorialStates)
            if (!states.TryAdd(state.id, state))
                Log.Warning("Duplicate tutorial state " + state.id);
        var live = new HashSet<string>();
        foreach (var tutorial in tutorials)
        {
            string id = tutorial.GetId();
            if (!live.Add(id))
            {
                Log.Error("Duplicate tutorial id " + id, tutorial);
                continue;
            }
            if (states.TryGetValue(id, out var saved))
            {
                tutorial.tutorialState = saved;
                continue;
            }
            tutorial.tutorialState.id = id;
            states[id] = tutorial.tutorialState;
        }
        model.tutorialStates = [.. states.Values.Where(state => live.Contains(state.id))];
    }
}
