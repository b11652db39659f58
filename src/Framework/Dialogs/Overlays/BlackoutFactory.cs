namespace Quarn.Bootstrap.Dialogs;

public sealed class BlackoutFactory(DialogBlackoutView prototype, SceneObject dialogsTransform) : IBlackoutFactory, IFirstBlackoutFactory
{
    public IDialogsBlackout Create() => new DialogBlackout(SceneObject.Copy(prototype, dialogsTransform));
}
