namespace CreativeGames.Games.Postcard;

/// <summary>A picture.</summary>
public sealed class PostcardSimpleItem : PostcardItemBase;
