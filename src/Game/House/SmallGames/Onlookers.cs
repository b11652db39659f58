using Quarn.Core.Asyncs;
using Zuraverov.Common.Characters;

namespace Zuraverov.Common.SubGames;

/// <summary>Friends who stand near a small game take part in it.</summary>
public sealed class Onlookers : Component
{
    [FromScene] private CharacterManager _friends;

    public void Cheer() => ForAll(friend => friend.CheerAsync().Forget());

    /// <summary>"Not that one."</summary>
    public void Refuse() => ForAll(friend => friend.RefuseAsync().Forget());

    private void ForAll(Action<Character> act)
    {
        foreach (var friend in _friends.characters)
            if (friend.heroPanelState.Object.Find<Character>() is { } character && Camera.Main!.ToView(character.Object.Position) is { X: > 0 and < 1, Y: > -0.1f and < 1 })
                act(character);
    }
}
