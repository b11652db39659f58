namespace MetaGame;

/// <summary>The rewards that the child has won.</summary>
public sealed class RewardUserSave : HashUserSave<RewardUserSaveData, string>;
