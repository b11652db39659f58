namespace MiniGames.Games.Ship;

/// <summary>Stepped together with all others that make the ship sail.</summary>
public interface IShipUpdate
{
    void ItemUpdate(float deltaTime);
}
