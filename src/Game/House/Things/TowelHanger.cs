using Zuraverov.Common.Effects;
using Zuraverov.Things;

namespace Zuraverov.Bathroom;

/// <summary>Rubs wet friends dry.</summary>
public sealed class TowelHanger : Tool<WetFxController>
{
    protected override void Work(WetFxController other) => other.Stop();
}
