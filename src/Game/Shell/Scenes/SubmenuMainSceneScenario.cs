using Quarn.Core;

namespace MetaGame;

/// <summary>A submenu. It leaves by asking the switcher for another scene.</summary>
public abstract class SubmenuMainSceneScenario : SceneScenario<VoidType, SubmenuMainSceneArgs>;
