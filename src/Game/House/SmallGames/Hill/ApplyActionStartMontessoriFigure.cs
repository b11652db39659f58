using CoreUtils.Core;

namespace Zuraverov.Subgames.HillMontessori;

public sealed class ApplyActionStartMontessoriFigure : ApplyAction
{
    [FromScene] public HillMontessoriController? hillMontessoriController;
    [FromScene] public int figureId;

    public override void Apply()
    {
        if (hillMontessoriController != null)
            hillMontessoriController.OnClick(figureId);
    }
}
