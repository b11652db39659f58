using MetaGame;
using Quarn.Sheets.Api;

namespace Tests.Shell;

public class RewardOrderTests
{
    private UserFolder _folder;
    private RewardUserSave _rewards;
    private StickerUserSave _pasted;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _folder = new UserFolder();
        (_rewards, _pasted) = (new RewardUserSave(), new StickerUserSave());
    }

    [TearDown]
    public void TearDown() => _folder.Dispose();

    [TestCase("A,1 B,3 C,2", "A_01 B_01 C_01 C_02 B_02 B_03")]
    [TestCase("A,2 B,1 C,3", "A_01 B_01 C_01 A_02 C_02 C_03")]
    [TestCase("A,0 B,2", "B_01 B_02")]
    public void BooksTakeTurns(string books, string stickers)
    {
        var service = Service(books, "Sticker");
        var won = new List<string>();
        while (service.GetNextReward() is { } reward)
        {
            won.Add(reward.RewardId);
            reward.Own();
        }

        Assert.That(string.Join(' ', won), Is.EqualTo(stickers));
        _pasted.PasteSticker(won[0]);
        Assert.That(service.GetNewRewardCount(), Is.EqualTo(won.Count - 1));
    }

    /// <summary>A table with a slip must not stop the village.</summary>
    [TestCase("Zuraverov Sticker", "A_01", Description = "a kind without rewards is passed over")]
    [TestCase("Surprise sticker", "A_01")]
    [TestCase("Zuraverov", null)]
    [TestCase("", null)]
    public void TheSequenceMayNameKindsThatHaveNothing(string sequence, string? expected) =>
        Assert.That(Service("A,1", sequence).GetNextReward()?.RewardId, Is.EqualTo(expected));

    private RewardsRuntimeService Service(string books, string sequence)
    {
        var stickers = new StickerRewardOrder(Rows<StickerBookData>("StickerBookId,StickersCount", books), _rewards, _pasted);
        return new RewardsRuntimeService(new RewardOrder(Rows<RewardsOrderData>("RewardType", sequence), stickers), _rewards, new StickerRuntimeFactory(_rewards, _pasted));
    }

    private static T[] Rows<T>(string header, string rows) where T : class, new() =>
        [.. new RawSheetReadonly("Test", $"{header}\n{rows.Replace(' ', '\n')}\n", "Test").Parse<T>().OfType<T>()];
}
