using MetaGame;
using Metagame.Audio;
using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Emotions;

/// <summary>Five friends wait at their mirrors.</summary>
public sealed class ChooseCharacterScenario : ChooseCreativeGameScenario
{
    private readonly PromiseCompletionSource<ChooseCreativeGameResult?> _completion = new();
    [FromScene] private List<CharacterContainer> _characters = [];
    [FromScene] private EmotionsUserSave _userSave;
    [FromScene] private VoiceLine _invitation;
    [Inject] private IEventBus _eventBus;

    public override void OnInit()
    {
        _userSave.Load();
        foreach (var (container, settings) in _characters.Zip(_userSave.userData.Characters))
        {
            container.Init(settings);
            container.Click += CharacterOnClick;
        }
    }

    public override async Promise<ChooseCreativeGameResult?> RunScenario()
    {
        _invitation.Say();
        _eventBus.Send(new TapTutorialEvent(_characters[0].TutorialTransform));
        return await _completion.promise;
    }

    private void CharacterOnClick(Character character)
    {
        if (_completion.promise.IsCompleted)
            return;
        _eventBus.Send(new StopTutorialEvent());
        _userSave.userData.SelectedIndex = character.Settings.Id;
        _userSave.Save();
        _completion.SetResult(new ChooseCreativeGameResult($"{character.Settings.Id}"));
    }
}

public sealed class ChooseCharacterInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
