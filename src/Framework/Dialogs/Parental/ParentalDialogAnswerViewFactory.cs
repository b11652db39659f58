namespace Quarn.Bootstrap.Dialogs.Parental;

/// <summary>Makes the answers below its own object.</summary>
public sealed class ParentalDialogAnswerViewFactory : Component
{
    [FromScene] private ParentalDialogAnswerView _prototype;

    public ParentalDialogAnswerView Instantiate() => SceneObject.Copy(_prototype, Object);
}
