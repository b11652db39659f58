using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Postcard;

/// <summary>All cards hang in a row.</summary>
public sealed class ChoosePostcardScenario : ChooseFromRowScenario<Postcard>
{
    [FromScene] private PostcardUserSave _userSave;
    [FromScene] private List<PostcardContainer> _postcards = [];

    protected override float Load()
    {
        _userSave.Load();
        foreach (var (container, settings) in _postcards.Zip(_userSave.userData.Postcards))
        {
            container.Init(settings);
            container.Click += Choose;
        }
        return _userSave.userData.MenuScrollPosition;
    }

    protected override int Save(Postcard chosen, float scrollPosition)
    {
        (_userSave.userData.SelectedIndex, _userSave.userData.MenuScrollPosition) = (chosen.Settings.Id, scrollPosition);
        _userSave.Save();
        return chosen.Settings.Id;
    }
}

public sealed class ChoosePostcardInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
