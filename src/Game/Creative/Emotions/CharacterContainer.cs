using CreativeGames.Games.Postcard;

namespace CreativeGames.Games.Emotions;

/// <summary>A small mirror with a friend to choose.</summary>
public sealed class CharacterContainer : CreativeGamesItemContainer<Character>
{
    public SceneObject TutorialTransform => Object;

    public void Init(CharacterSettings settings) => Content.Init(settings);
}
