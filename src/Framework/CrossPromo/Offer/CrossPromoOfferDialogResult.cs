using Quarn.Bootstrap.Dialogs.Common;

namespace Quarn.Core.CrossPromo;

/// <param name="DialogResult">Ok: the parents want to see the program's page.</param>
/// <param name="AppIndex">The program that was shown last.</param>
public sealed record CrossPromoOfferDialogResult(DialogResult DialogResult, int AppIndex);
