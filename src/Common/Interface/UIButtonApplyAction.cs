using CoreUtils.Core;

namespace Utils.UI;

public sealed class UIButtonApplyAction : Component
{
    [FromScene] private Button _button;
    [FromScene] private ApplyAction? clickAction;

    protected override void OnCreated() => _button.Click += () =>
    {
        if (clickAction != null)
            clickAction.Apply();
    };
}
