namespace MiniGames.Games.Memory;

/// <summary>Whether cards can be turned.</summary>
public sealed class ClickLocker : Component
{
    public bool isClickAllowed { get; private set; }

    public void SetInteractive(bool value) => isClickAllowed = value;
}
