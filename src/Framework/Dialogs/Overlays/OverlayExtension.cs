using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

internal static class OverlayExtension
{
    /// <summary>The overlay animates out and is gone. Nothing happens when it is gone already.</summary>
    public static void HideAndDestroy(this BoolAnimator overlay)
    {
        if (overlay != null)
            overlay.Object.Promise(HideAndDestroyAsync, overlay);
    }

    private static async Promise HideAndDestroyAsync(BoolAnimator overlay)
    {
        await overlay.SetValueAsync(false);
        overlay.Object.Destroy();
    }
}
