namespace Quarn.Dialogs;

public class OkCancelDialog : OkCancelDialogBase<DialogArgs>
{
    [FromScene] private Text? _title;
    [FromScene] private Text? _text;

    protected override void OnShow()
    {
        base.OnShow();
        if (_title != null)
            _title.Value = args.title;
        if (_text != null)
            _text.Value = args.text;
    }
}
