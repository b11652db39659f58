using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>The program's own dialogs above every scene: messages, the question for parents, waiting signs.</summary>
public interface IBootstrapDialogService
{
    /// <summary>No question would be asked.</summary>
    bool IsParentalUnlock(ParentalMode mode);

    /// <summary>Asks grown-ups only. Whoever has passed keeps the gate open until the result is disposed or the scene ends.</summary>
    Promise<ParentalUnLock> UnlockParentalDialog(ParentalMode mode);

    Promise<DialogResult> ShowMessage(MessageDialogPayload payload);

    /// <summary>Our other programs, one a page.</summary>
    Promise<CrossPromoOfferDialogResult> ShowCrossPromoOfferDialog(CrossPromoAppsPayload payload);

    /// <summary>A list of our other programs.</summary>
    Promise ShowCrossPromoAppsDialog(string[] apps);

    /// <summary>A waiting sign over a dimmed screen, until disposed.</summary>
    IDisposable ShowLoading();

    /// <summary>A dimmed screen that takes all taps, until disposed.</summary>
    IDisposable ShowBlackout();
}
