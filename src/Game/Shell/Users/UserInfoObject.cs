using Quarn.Analytics;
using Quarn.Analytics.Service;
using Quarn.Storage;
using QuarnUser;

namespace Metagame;

/// <summary>Who plays here, for support.</summary>
public class UserInfoObject : LocalUserModel<UserInfoModel>
{
    public void CreateUserId()
    {
        if (model.userId.Length == 0)
            Try(() =>
            {
                model.userId = CryptHelper.Encrypt(Device.Id);
                Save();
            }, "Create");
        if (model.analyticsId.Length == 0)
            LoadAnalyticsId();
    }

    public async void LoadAnalyticsId()
    {
        model.analyticsId = await QuarnAnalytics.facade.RequestUserIdByAdapter(ServiceAnalyticsAdapter.AdapterName);
        Save();
    }
}
