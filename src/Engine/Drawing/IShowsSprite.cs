namespace Engine;

/// <summary>Components whose sprites are prepared while their scene loads.</summary>
internal interface IShowsSprite
{
    Sprite? Sprite { get; }

    /// <summary>Pixels a unit of the sprite, as it will be shown.</summary>
    float ShownScale { get; }
}
