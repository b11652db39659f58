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
}
