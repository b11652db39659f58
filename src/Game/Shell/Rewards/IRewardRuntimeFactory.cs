namespace MetaGame;

public interface IRewardRuntimeFactory
{
    RewardType RewardType { get; }

    IRewardRuntime? CreateRewardRuntime(IRewardData data);
}
