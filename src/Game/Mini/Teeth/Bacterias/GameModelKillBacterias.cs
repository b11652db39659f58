namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Who comes in a part of the hunt.</summary>
public class GameModelKillBacteriasBase
{
    [FromScene] public BacteriasPools pools;
}

/// <summary>They come one by one until the child knows what to do.</summary>
public sealed class GameModelKillBacteriasTutorial : GameModelKillBacteriasBase
{
    [FromScene] public int tutorialCount = 1;
    [FromScene] public float spawnTimeout = 1;
}

/// <summary>Waves, until so many have been caught since the game began.</summary>
public sealed class GameModelKillBacterias : GameModelKillBacteriasBase
{
    /// <summary>After each one, and after each wave.</summary>
    [FromScene] public float spawnTimeout = 0.7f, reSpawnTimeout = 1;

    /// <summary>Of a wave.</summary>
    [FromScene] public int count = 4;
    [FromScene] public int killCount = 5;
}

/// <summary>The boss looks out from one of these places, others from the rest.</summary>
public sealed class GameModelKillBacteriasHidingBoss : GameModelKillBacteriasBase
{
    [FromScene] public BacteriasPools fakesPools;
    [FromScene] public SpawnPlacesRoll places;
    [FromScene] public int fakesCount = 3;
}
