using Utils.Meshes.Paint;
using Utils.Motions.Core;
using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;
using Utils.PointersEvents;

namespace MiniGames.Games.Teeth;

/// <summary>The bristles: where a finger strokes them, there is paste.</summary>
public sealed class ToothpasteFill : MotionEntryAny
{
    private readonly FingerWays _fingers = new();
    private LerpJoint<Vector3>? _pasteJoint;
    private Plane _plane;
    private PointerFilter _tubePointer;
    private bool _complete;

    /// <summary>Paste that is squeezed out under the finger.</summary>
    [FromScene] public Particles particles;
    [FromScene] public Particles particlesFinish;

    /// <summary>In its plane the tube follows the finger.</summary>
    [FromScene] public SceneObject planePoint;
    [FromScene] public Material materialBlue, materialOrange, materialViolet;
    [FromScene] private MeshPainter _meshPainter;
    [FromScene] private Model _meshRenderer;

    public event Action? onPaint;

    public override void Init()
    {
        base.Init();
        Object.Active = false;
    }

    /// <param name="paste">Glides after the finger from now on.</param>
    public void SetPaste(SceneObject paste)
    {
        TerminatePasteJoint();
        _pasteJoint = LerpMover.AddJoint(new LerpClientTransform(paste));
        _pasteJoint.SetTargetPosition(paste.Position);
    }

    public void TerminatePasteJoint()
    {
        _pasteJoint?.Terminate();
        _pasteJoint = null;
    }

    public void SetPasteColor(PasteColor pasteColor) => _meshRenderer.Material = pasteColor switch
    {
        PasteColor.Blue => materialBlue,
        PasteColor.Orange => materialOrange,
        PasteColor.Violet => materialViolet,
        _ => throw new ArgumentOutOfRangeException(nameof(pasteColor)),
    };

    public float GetLevel() => _meshPainter.GetLevel();

    public void Complete()
    {
        _meshPainter.Fill();
        _complete = true;
        particles.Stop();
        particlesFinish.Play();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _plane = new Plane(Vector3.UnitZ, -planePoint.Position.Z);
    }

    protected override void OnDestroyed() => TerminatePasteJoint();

    protected override void OnHandle(PointerEvent e)
    {
        base.OnHandle(e);
        if (_complete)
            return;
        _fingers.Next(e);
        Follow(e);
    }

    protected override void OnMove(PointerEvent e) => Paint(e);

    protected override void OnIdle(PointerEvent e) => Paint(e);

    protected override void OnFinish(PointerEvent e)
    {
        if (e.pointer != _tubePointer)
            return;
        _tubePointer = PointerFilter.None;
        if (!_complete)
            particles.Stop();
    }

    private void Paint(PointerEvent e)
    {
        if (_complete)
            return;
        Follow(e);
        _meshPainter.Paint(_fingers.Next(e), e.ray);
        onPaint?.Invoke();
    }

    // Every finger paints, but the tube stays with the first one until that lifts.
    private void Follow(PointerEvent e)
    {
        if (_tubePointer == PointerFilter.None)
        {
            _tubePointer = e.pointer;
            particles.Play();
        }
        if (e.pointer != _tubePointer || _pasteJoint == null || !e.ray.Hits(_plane, out float distance))
            return;
        particles.Object.Position = e.ray.At(distance);
        _pasteJoint.SetTargetPosition(e.ray.At(distance));
    }
}
