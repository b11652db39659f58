namespace Quarn.Bootstrap.Dialogs.Common;

public enum DialogResult
{
    None = 0,
    Ok = 1,
    Cancel = 2,
}
