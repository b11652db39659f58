using Quarn.Sheets;
using Quarn.Sheets.Api;

namespace MetaGame;

/// <summary>One step of the order in which kinds of rewards repeat.</summary>
public sealed class RewardsOrderData : ITableRow
{
    public const string RewardsOrderSheetName = "RewardsOrder";
    public const string RewardTypeLegacy = "Zuraverov";
    public const string RewardTypeSticker = "Sticker";

    private static readonly RewardsTypePair[] s_types =
    [
        new(RewardTypeLegacy, RewardType.Legacy),
        new(RewardTypeSticker, RewardType.Sticker),
    ];

    [ColumnName("RewardType")] public string? RewardTypeName { get; private set; }

    public string Place { get; set; } = "";

    public static RewardType Parse(RewardsOrderData row) => s_types.FirstOrDefault(pair => pair.Check(row.RewardTypeName)).Type;
}
