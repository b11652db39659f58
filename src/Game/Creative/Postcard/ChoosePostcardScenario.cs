using MetaGame;
using Metagame.Audio;
using Quarn.Audio;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Postcard;

/// <summary>All cards hang in a row.</summary>
public sealed class ChoosePostcardScenario : ChooseCreativeGameScenario
{
    private readonly PromiseCompletionSource<ChooseCreativeGameResult?> _completion = new();
    [FromScene] private PostcardUserSave _userSave;
    [FromScene] private List<PostcardContainer> _postcards = [];
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private ChooseCreativeGameTutorial _tutorial;
    [FromScene] private VoiceLine _invitation;
    [FromScene] private Sound _chooseSound;
    [Inject] private QuarnAudio _quarnAudio;

    public override void OnInit()
    {
        _userSave.Load();
        foreach (var (container, settings) in _postcards.Zip(_userSave.userData.Postcards))
        {
            container.Init(settings);
            container.Click += PostcardOnClick;
        }
        _layoutScroll.ScrollPosition = _userSave.userData.MenuScrollPosition;
    }

    public override async Promise<ChooseCreativeGameResult?> RunScenario()
    {
        _invitation.Say();
        _tutorial.RunTutorial();
        return await _completion.promise;
    }

    private void PostcardOnClick(Postcard postcard)
    {
        if (_completion.promise.IsCompleted)
            return;
        _tutorial.StopTutorial();
        _quarnAudio.PlayFx(_chooseSound);
        _userSave.userData.SelectedIndex = postcard.Settings.Id;
        _userSave.userData.MenuScrollPosition = _layoutScroll.ScrollPosition;
        _userSave.Save();
        _completion.SetResult(new ChooseCreativeGameResult($"{postcard.Settings.Id}"));
    }
}

public sealed class ChoosePostcardInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
