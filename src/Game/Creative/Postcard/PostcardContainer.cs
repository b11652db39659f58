using MetaGame;

namespace CreativeGames.Games.Postcard;

/// <summary>A card that hangs on the wall.</summary>
public sealed class PostcardContainer : CreativeGamesItemContainer<Postcard>, IChooseCreativeGameTutorialTarget
{
    [FromScene] private Animator _animator;

    public bool IsTutorialAllowed => true;

    public SceneObject TutorialTarget => Object;

    public void Init(PostcardSettings settings)
    {
        Content.Init(settings);
        // Each sways at its own time.
        _animator.Set("IdleCycleOffset", Dice.Float(0, 1));
    }
}
