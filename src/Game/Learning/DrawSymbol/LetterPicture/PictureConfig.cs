namespace RodIroze.Games.DrawSymbol;

/// <summary>A picture and its word, in which a part is marked.</summary>
public sealed record PictureConfig(Sprite Back, Sprite Front, string Word, string Subunit, float PictureScale);
