namespace Quarn.Bootstrap.Dialogs;

public interface ILoadingFactory
{
    IDialogsLoading Create();
}
