namespace Quarn.Bootstrap.Dialogs.Common;

[Needs(typeof(Button))]
public class DialogUIButton : DialogButton
{
    protected override void OnCreated() => Object.Get<Button>()!.Click += InvokeClick;
}
