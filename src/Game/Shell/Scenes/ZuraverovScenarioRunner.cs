using Quarn.Core;

namespace MetaGame;

public sealed class ZuraverovScenarioRunner : ScenarioRunner<VoidType, ZuraVerovRunArgs>;
