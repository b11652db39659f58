namespace QuarnUser;

public interface ILocalUserModel
{
    void Load();

    void Save();
}
