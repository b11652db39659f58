using CreativeGames.Games.Postcard;
using MetaGame;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>A vase that stands in the row to choose from.</summary>
public sealed class BouquetContainer : CreativeGamesItemContainer<Bouquet>, IChooseCreativeGameTutorialTarget
{
    [FromScene] private SceneObject _tutorialCenter;

    public bool IsTutorialAllowed => true;

    public SceneObject TutorialTarget => _tutorialCenter;

    public void Init(BouquetSettings settings) => Content.Init(settings);
}
