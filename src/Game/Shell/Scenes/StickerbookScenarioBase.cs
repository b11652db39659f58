using Quarn.Core;

namespace MetaGame;

public abstract class StickerbookScenarioBase : SceneScenario<VoidType, StickerbookArgs>;
