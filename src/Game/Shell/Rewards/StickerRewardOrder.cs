namespace MetaGame;

/// <summary>All stickers: the first of each book, then the second of each, and so on.</summary>
public sealed class StickerRewardOrder(StickerBookData[] stickerBooks, RewardUserSave rewardUserSave, StickerUserSave stickerUserSave) : RewardTypeOrder
{
    private readonly IRewardData[] _stickers = [.. Order(stickerBooks)];

    public override RewardType RewardType => RewardType.Sticker;

    public override int RewardsCount() => _stickers.Length;

    public override int RewardsOwned() => _stickers.Count(IsOwned);

    public override bool HasRewards() => !_stickers.All(IsOwned);

    public override IRewardData? GetNextReward() => _stickers.FirstOrDefault(sticker => !IsOwned(sticker));

    public override int GetNewRewardCount() => RewardsOwned() - _stickers.Count(sticker => stickerUserSave.IsStickerPasted(sticker.Id));

    private static IEnumerable<IRewardData> Order(StickerBookData[] stickerBooks)
    {
        var books = stickerBooks.Select(book => new StickerBookOrder(book)).ToList();
        for (int turn = 0; books.Count > 0;)
        {
            int place = turn % books.Count;
            var book = books[place];
            if (book.index == book.stickerBook.StickersCount)
            {
                // The turn stays: it now belongs to the book that moves up. Saves rely on this order.
                books.RemoveAt(place);
                continue;
            }
            yield return new StickerRewardData(book.stickerBook.StickerBookId, ++book.index);
            turn++;
        }
    }

    private bool IsOwned(IRewardData sticker) => rewardUserSave.IsRewardOwned(sticker.Id);

    private sealed class StickerBookOrder(StickerBookData stickerBook)
    {
        public readonly StickerBookData stickerBook = stickerBook;

        /// <summary>How many of its stickers have their place in the order.</summary>
        public int index;
    }
}
