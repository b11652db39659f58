using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>Drags from one thing to another.</summary>
public sealed class DragDropTutorialHand : MovingTutorialHand, IFactoryInit<DragDropTutorialHandArgs>
{
    // Both places stay bright while the rest is dimmed.
    [FromScene] private HintHalo _startLight, _finishLight;
    private SceneObject? _dragStart, _dragFinish;

    public void Init(DragDropTutorialHandArgs args)
    {
        (_dragStart, _dragFinish) = (args.DragStart, args.DragFinish);
        _startLight.Fit(args.DragStart);
        _finishLight.FitPlace(args.DragFinish);
        // A way within one thing needs no second light.
        _finishLight.Object.Active = args.DragFinish.Parent != args.DragStart;
        Show();
        Follow();
    }

    public override void Stop()
    {
        (_dragStart, _dragFinish) = (null, null);
        base.Stop();
    }

    protected override float? Follow()
    {
        if (_dragStart == null || _dragFinish == null)
            return null;
        Vector3 start = PlaceOf(_dragStart), finish = PlaceOf(_dragFinish);
        Object.Position = Within(Vector3.Lerp(start, finish, DragAmount));
        _startLight.Object.Position = start;
        _finishLight.Object.Position = finish;
        return Vector3.Distance(start, finish);
    }
}
