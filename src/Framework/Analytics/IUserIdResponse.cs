namespace Quarn.Analytics;

public interface IUserIdResponse
{
    string GetUserIdByAdapter(string adapterName);
}
