using QuarnUser;

namespace StartScene;

public sealed class UserPromos : UserModel
{
    [Saved(Before = "promos")] private List<UserPromo> _promos = [];
    [Saved(Before = "promosUnlocked")] private bool _promosUnlocked;

    /// <summary>The title screen was left once.</summary>
    public bool PromosUnlocked { get => _promosUnlocked; set => _promosUnlocked = value; }

    public UserPromo GetOrAddUserPromo(string id)
    {
        var promo = _promos.Find(it => it.Id == id);
        if (promo == null)
            _promos.Add(promo = new UserPromo(id));
        return promo;
    }
}
