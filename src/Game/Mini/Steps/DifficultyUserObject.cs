using QuarnUser;

namespace MiniGames.Core;

public interface IGamesCount
{
    /// <summary>How many completed games a difficulty lasts.</summary>
    int gamesCount { get; }
}

public interface IGamesActivator
{
    /// <summary>Shows what the difficulty is played with.</summary>
    void ActivateGame();
}

/// <summary>How far a child has come through the difficulties of a game. At the last one it stays.</summary>
public class DifficultyUserObject<T> : LocalUserObject where T : IGamesCount
{
    [Saved] private int currentDifficulty;
    [Saved] private int gamesComplete;
    [Saved] public bool hasAnyComplete;

    public T GetDifficulty(T[] difficulties)
    {
        currentDifficulty = Math.Clamp(currentDifficulty, 0, difficulties.Length - 1);
        return difficulties[currentDifficulty];
    }

    /// <summary>A game was completed.</summary>
    public void CompleteDifficulty(T[] difficulties)
    {
        hasAnyComplete = true;
        if (++gamesComplete >= GetDifficulty(difficulties).gamesCount)
        {
            currentDifficulty = Math.Min(currentDifficulty + 1, difficulties.Length - 1);
            gamesComplete = 0;
        }
        Save();
    }

    /// <summary>A game was lost: the next one is easier.</summary>
    public void LoseDifficulty(T[] difficulties)
    {
        currentDifficulty = Math.Clamp(currentDifficulty - 1, 0, difficulties.Length - 1);
        gamesComplete = 0;
        Save();
    }

    public void SaveAnyComplete()
    {
        hasAnyComplete = true;
        Save();
    }
}
