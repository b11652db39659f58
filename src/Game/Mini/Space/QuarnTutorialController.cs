using Quarn.Core.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace MiniGames.Games.Quarn;

/// <summary>The hand slides the shield: before the first game, and for a child who is stuck.</summary>
public sealed class QuarnTutorialController : Component
{
    [FromScene] private SceneObject shield;
    [FromScene] private SceneObject leftPoint;
    [FromScene] private SceneObject rightPoint;
    [Inject] private VirtualFinger virtualFinger;

    public async Promise RunTutorial()
    {
        await virtualFinger.ShowDrag(shield, leftPoint);
        await virtualFinger.ShowDrag(leftPoint, rightPoint);
    }

    public void ShowHand() => virtualFinger.ShowDrag(leftPoint, rightPoint);
}
