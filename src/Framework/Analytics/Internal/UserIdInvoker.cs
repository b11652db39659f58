namespace Quarn.Analytics.Internal;

/// <summary>Asks one adapter after the other who this user is.</summary>
public class UserIdInvoker(IReadOnlyList<IEventsAdapter?> adapters)
{
    public async Task<AnalyticsUserIdResponse> RequestUserId()
    {
        var response = new AnalyticsUserIdResponse();
        foreach (var adapter in adapters)
            try
            {
                response.AddUserId(adapter!.Name, await adapter.RequestUserId());
            }
            catch (Exception error)
            {
                Log.Error(error.Message);
            }
        return response;
    }
}
