namespace Quarn.Bootstrap.Dialogs;

public sealed class LoadingFactory(DialogLoadingView prototype, SceneObject dialogsTransform) : ILoadingFactory
{
    public IDialogsLoading Create() => new DialogsLoading(SceneObject.Copy(prototype, dialogsTransform));
}
