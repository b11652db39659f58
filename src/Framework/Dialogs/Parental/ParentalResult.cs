namespace Quarn.Bootstrap.Dialogs.Parental;

public enum ParentalResult
{
    None = 0,
    Success = 1,
    Fail = 2,
    Close = 3,
}
