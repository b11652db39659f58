using MetaGame;
using Metagame.Audio;
using Quarn.Audio;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>Nine vases stand in a row.</summary>
public sealed class ChooseVaseScenario : ChooseCreativeGameScenario
{
    private readonly PromiseCompletionSource<ChooseCreativeGameResult?> _completion = new();
    [FromScene] private GiftBouquetUserSave _userSave;
    [FromScene] private List<BouquetContainer> _bouquets = [];
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private ChooseCreativeGameTutorial _tutorial;
    [FromScene] private VoiceLine _invitation;
    [FromScene] private Sound _chooseSound;
    [Inject] private QuarnAudio _quarnAudio;

    public override void OnInit()
    {
        _userSave.Load();
        foreach (var (container, settings) in _bouquets.Zip(_userSave.userData.bouquets))
        {
            container.Init(settings);
            container.Click += BouquetOnClick;
        }
        _layoutScroll.ScrollPosition = _userSave.userData.menuScrollPosition;
    }

    public override async Promise<ChooseCreativeGameResult?> RunScenario()
    {
        _invitation.Say();
        _tutorial.RunTutorial();
        return await _completion.promise;
    }

    private void BouquetOnClick(Bouquet bouquet)
    {
        if (_completion.promise.IsCompleted)
            return;
        _tutorial.StopTutorial();
        _quarnAudio.PlayFx(_chooseSound);
        _userSave.userData.selectedIndex = bouquet.Settings.id;
        _userSave.userData.menuScrollPosition = _layoutScroll.ScrollPosition;
        _userSave.Save();
        _completion.SetResult(new ChooseCreativeGameResult($"{bouquet.Settings.id}"));
    }
}

public sealed class ChooseVaseInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
