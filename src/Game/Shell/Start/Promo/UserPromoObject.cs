using QuarnUser;

namespace StartScene;

public sealed class UserPromoObject : LocalUserModel<UserPromos>
{
    public UserPromo GetOrAddUserPromo(string id)
    {
        var promo = model.promos.Find(it => it.id == id);
        if (promo == null)
            model.promos.Add(promo = new UserPromo { id = id });
        return promo;
    }

    /// <summary>From the next visit of the title screen on.</summary>
    public void UnlockPromos()
    {
        model.promosUnlocked = true;
        Save();
    }

    public void OnShowPromo(string id, int day)
    {
        GetOrAddUserPromo(id).lastPromoShownDay = day;
        Save();
    }

    /// <summary>The parents have seen its page.</summary>
    public void OnStoreConversion(string id)
    {
        GetOrAddUserPromo(id).completed = true;
        Save();
    }
}
