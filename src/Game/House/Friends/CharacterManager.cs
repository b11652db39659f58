namespace Zuraverov.Common.Characters;

public sealed class CharacterSettings
{
    public HeroPanelState heroPanelState;
}

/// <summary>All friends of the house.</summary>
public sealed class CharacterManager : Component
{
    [FromScene] private CharacterSettings[] _characters = [];

    public IReadOnlyList<CharacterSettings> characters => _characters;

    protected override void OnCreated()
    {
        foreach (var character in _characters)
            character.heroPanelState.ManualAwake();
    }
}
