namespace Quarn.Bootstrap.Dialogs;

/// <summary>A waiting sign, until disposed.</summary>
public interface IDialogsLoading : IDisposable;
