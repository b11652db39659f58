using Quarn.Controls.Layout;

namespace MetaGame.Tutorials;

/// <summary>What glides past in a demonstration.</summary>
public sealed record FirstLaunchTutorialScrollRect(LayoutRect LayoutRect);
