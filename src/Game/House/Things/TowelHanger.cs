using Zuraverov.Common.Characters;
using Zuraverov.Common.Effects;
using Zuraverov.Things;

namespace Zuraverov.Bathroom;

/// <summary>Rubs friends dry and clean.</summary>
public sealed class TowelHanger : Tool<WetFxController>
{
    protected override void Work(WetFxController other)
    {
        other.Stop();
        other.Object.Get<FoamActionChain>()?.Clear();
    }
}
