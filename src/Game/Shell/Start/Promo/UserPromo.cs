namespace StartScene;

/// <summary>How far the parents have come with one of our other games.</summary>
public sealed class UserPromo(string id)
{
    [Saved(Before = "id")] private string _id = id;
    [Saved(Before = "completed")] private bool _completed;
    [Saved(Before = "lastPromoShownDay")] private int _lastPromoShownDay = int.MinValue;

    public string Id => _id;

    /// <summary>They have seen its page.</summary>
    public bool Completed { get => _completed; set => _completed = value; }

    /// <summary>Negative: never.</summary>
    public int LastPromoShownDay { get => _lastPromoShownDay; set => _lastPromoShownDay = value; }
}
