namespace GamesStartScene;

public readonly record struct GiftCountArgs(int Count);
