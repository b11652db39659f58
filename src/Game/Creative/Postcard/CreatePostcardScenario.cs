using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Postcard;

/// <summary>The child decorates its card and sends it off.</summary>
public sealed class CreatePostcardScenario : CreateScenario
{
    [FromScene] private PostcardUserSave _userSave;
    [FromScene] private CreatePostcardSceneAnimationController _sceneAnimationController;
    [Inject] private Postcard _postcard;
    [Inject] private PostcardMenu _menu;
    [Inject] private PostcardItemsDraggingSpace _itemsDraggingSpace;

    public override void OnInit()
    {
        _userSave.Load();
        var data = _userSave.userData;
        _postcard.Init(data.Postcards[Math.Clamp(data.SelectedIndex, 0, data.Postcards.Count - 1)]);
        _itemsDraggingSpace.Dropped += _userSave.Save;
        _menu.PostcardComplete += Complete;
    }

    public override void Finish()
    {
        // One hand may leave while the other still holds something from the card.
        _itemsDraggingSpace.Drop();
        _userSave.Save();
    }

    protected override async Promise CelebrateAsync()
    {
        await _sceneAnimationController.ShowEnvelopes();
    }
}

public sealed class CreatePostcardInstaller : Installer
{
    [FromScene] private Postcard _postcard;
    [FromScene] private PostcardConfig _config;
    [FromScene] private PostcardMenu _menu;
    [FromScene] private PostcardItemsDraggingSpace _itemsDraggingSpace;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        BindFields();
    }
}
