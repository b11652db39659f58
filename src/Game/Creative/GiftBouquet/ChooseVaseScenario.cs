using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.GiftBouquet;

/// <summary>Nine vases stand in a row.</summary>
public sealed class ChooseVaseScenario : ChooseFromRowScenario<Bouquet>
{
    [FromScene] private GiftBouquetUserSave _userSave;
    [FromScene] private List<BouquetContainer> _bouquets = [];

    protected override float Load()
    {
        _userSave.Load();
        foreach (var (container, settings) in _bouquets.Zip(_userSave.userData.bouquets))
        {
            container.Init(settings);
            container.Click += Choose;
        }
        return _userSave.userData.menuScrollPosition;
    }

    protected override int Save(Bouquet chosen, float scrollPosition)
    {
        (_userSave.userData.selectedIndex, _userSave.userData.menuScrollPosition) = (chosen.Settings.id, scrollPosition);
        _userSave.Save();
        return chosen.Settings.id;
    }
}

public sealed class ChooseVaseInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
