namespace CreativeGames.Games.Emotions;

/// <summary>What can be changed, in the order of the tabs.</summary>
public enum EmotionsMenuPage { Hair, Cloth, Eyes, Mouth, Effect }
