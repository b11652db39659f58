using Quarn.Bootstrap;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;

namespace Utils.UI.Dialogs;

/// <summary>Lets only grown-ups go on. They see the same question everywhere in the program.</summary>
public sealed class ParentalBox
{
    [Inject] private IParentalGateService _parentalGate;

    public async Promise<ParentalResult> ShowDialog()
    {
        using var unlock = await _parentalGate.UnlockParental();
        return unlock.Result;
    }
}
