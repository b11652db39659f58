namespace Quarn.Bootstrap.Dialogs;

/// <summary>Makes what lies behind a dialog.</summary>
public interface IBlackoutFactory
{
    IDialogsBlackout Create();
}

/// <summary>Makes the cover that stays while several dialogs may follow each other.</summary>
public interface IFirstBlackoutFactory
{
    IDialogsBlackout Create();
}
