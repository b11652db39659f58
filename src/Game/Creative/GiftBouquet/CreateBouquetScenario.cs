using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>The child fills and adorns its vase, and a friend dances in with it.</summary>
public sealed class CreateBouquetScenario : CreateScenario
{
    [FromScene] private GiftBouquetUserSave _userSave;
    [FromScene] private Animator _party;
    /// <summary>Who may bring it, in the order of the menu.</summary>
    [FromScene] private List<SceneObject> _friends = [];
    [FromScene] private Sound _heroAppearSound;
    [FromScene] private VoiceLine _praise;
    [FromScene] private float _endTimeout = 5;
    [Inject] private Bouquet _bouquet;
    [Inject] private BouquetMenu _menu;
    [Inject] private QuarnAudio _quarnAudio;

    public override void OnInit()
    {
        _userSave.Load();
        var data = _userSave.userData;
        _bouquet.Init(data.bouquets[Math.Clamp(data.selectedIndex, 0, data.bouquets.Count - 1)]);
        _menu.BouquetChanged += _userSave.Save;
        _menu.BouquetComplete += Complete;
    }

    public override void Finish() => _userSave.Save();

    protected override async Promise CelebrateAsync()
    {
        _ending.Celebrate(_praise);
        _friends[_bouquet.Settings.characterId].Active = true;
        _party.Trigger("animate");
        _quarnAudio.PlayFx(_heroAppearSound);
        await Timeline.Delay(_endTimeout);
    }
}

public sealed class CreateBouquetInstaller : Installer
{
    [FromScene] private Bouquet _bouquet;
    [FromScene] private BouquetConfig _config;
    [FromScene] private BouquetMenu _menu;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        BindFields();
    }
}
