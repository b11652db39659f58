namespace Quarn.Analytics.Internal;

public class AnalyticsUserIdResponse : IUserIdResponse
{
    private readonly Dictionary<string, string?> _userIds = [];

    public void AddUserId(string adapterName, string? userId) => _userIds.Add(adapterName, userId);

    public string GetUserIdByAdapter(string adapterName)
    {
        if (_userIds.GetValueOrDefault(adapterName) is { } userId)
            return userId;
        Log.Error($"Cant find user id for adapter {adapterName}");
        return "";
    }
}
