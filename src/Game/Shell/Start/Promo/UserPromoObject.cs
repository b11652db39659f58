using QuarnUser;

namespace StartScene;

public sealed class UserPromoObject : LocalUserModel<UserPromos>
{
    public bool PromosUnlocked => model.PromosUnlocked;

    public bool IsPromoCompleted(string id) => model.GetOrAddUserPromo(id).Completed;

    /// <summary>Negative: never.</summary>
    public int GetLastPromoShownDay(string id) => model.GetOrAddUserPromo(id).LastPromoShownDay;

    /// <summary>From the next visit of the title screen on.</summary>
    public void UnlockPromos()
    {
        model.PromosUnlocked = true;
        Save();
    }

    public void OnShowPromo(string id, int day)
    {
        model.GetOrAddUserPromo(id).LastPromoShownDay = day;
        Save();
    }

    /// <summary>The parents have seen its page.</summary>
    public void OnStoreConversion(string id)
    {
        model.GetOrAddUserPromo(id).Completed = true;
        Save();
    }
}
