namespace Quarn.Bootstrap.Dialogs.Parental;

public sealed class ParentalDialogAnimator : DialogAnimator;
