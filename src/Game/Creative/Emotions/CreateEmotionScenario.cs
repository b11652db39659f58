using Metagame.Audio;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Emotions;

/// <summary>The child makes up the chosen friend. A tap on the green tick, and the friend dances.</summary>
public sealed class CreateEmotionScenario : CreateScenario
{
    [FromScene] private EmotionsUserSave _userSave;
    [FromScene] private float _endDelay = 5;
    [FromScene] private VoiceLine _praise;
    [FromScene] private Animator _theatre;
    /// <summary>They hop for joy with the friend.</summary>
    [FromScene] private List<global::Character> _helpers = [];
    [Inject] private Character _character;
    [Inject] private CharacterAnimationController _animation;
    [Inject] private EmotionsMenu _menu;

    public override void OnInit()
    {
        _userSave.Load();
        var data = _userSave.userData;
        _character.Init(data.Characters[Math.Clamp(data.SelectedIndex, 0, data.Characters.Count - 1)]);
        _animation.ShowStart();
        _menu.CharacterChanged += _userSave.Save;
        _menu.CharacterComplete += Complete;
    }

    public override void Finish() => _userSave.Save();

    protected override async Promise CelebrateAsync()
    {
        _animation.Finish();
        _theatre.Trigger("finish");
        _ending.Celebrate(_praise);
        foreach (var helper in _helpers)
            helper.HopAsync().Forget();
        await Timeline.Delay(_endDelay);
    }
}

public sealed class CreateEmotionInstaller : Installer
{
    [FromScene] private Character _character;
    [FromScene] private CharacterAnimationController _animation;
    [FromScene] private CharacterConfig _config;
    [FromScene] private EmotionsMenu _menu;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        BindFields();
    }
}
