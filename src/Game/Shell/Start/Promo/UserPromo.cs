namespace StartScene;

/// <summary>How far the parents have come with one of our other games.</summary>
public sealed class UserPromo
{
    public string id = "";

    /// <summary>They have seen its page.</summary>
    public bool completed;

    /// <summary>Negative: never.</summary>
    public int lastPromoShownDay = int.MinValue;
}
