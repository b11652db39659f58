namespace CreativeGames.Games.Stories;

/// <summary>A page of a story, and what is said to it.</summary>
public sealed class StoriesSlide : Component
{
    [FromScene] private Term _line;

    public Term Line => _line;
}
