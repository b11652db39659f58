using Utils.Motions;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Bathroom.Puddles;

public delegate void PuddlesSpawnerItemEvent(PuddlesSpawnerItem sender, PuddlesSpawnerItemEventArgs e);

public sealed class PuddlesSpawnerItemEventArgs;

/// <summary>A puddle: a tap wipes it away.</summary>
public sealed class PuddlesSpawnerItem : Component, IBoundsContainer, ITransformContainer
{
    private readonly PuddlesSpawnerItemEventArgs _args = new();
    private Vector3 _originScale;
    private int _scaleIndex;

    [FromScene] public Animator animator;
    [FromScene] public string parameterNameActive = "Active";
    [FromScene] public MotionEntryPointClick motionEntry;

    /// <summary>What grows.</summary>
    [FromScene] public SceneObject view;
    [FromScene] public Particles? particles;
    [FromScene] public float scaleDuration = 0.1f;
    [FromScene] public float[] scaleFactors = [0.3f, 0.6f, 0.9f, 1.2f, 1.5f];

    /// <summary>Whoever stands in it makes it larger.</summary>
    [FromScene] public Bounds bounds = new(Vector3.Zero, new Vector3(1.5f, 1, 1));

    public event PuddlesSpawnerItemEvent? onSpawn;

    public event PuddlesSpawnerItemEvent? onDeactivate;

    public bool isPuddleActive { get; private set; }

    public Bounds boundsContainerValue
    {
        get => bounds;
        set => bounds = value;
    }

    public SceneObject transformValue => Object;

    public void Spawn(Vector3 position)
    {
        Object.Position = position;
        _scaleIndex = 0;
        ApplyScale();
        if (particles != null)
            particles.Play();
        isPuddleActive = true;
        motionEntry.allowMotion = true;
        animator.Set(parameterNameActive, true);
        onSpawn?.Invoke(this, _args);
    }

    public void Deactivate()
    {
        isPuddleActive = false;
        motionEntry.allowMotion = false;
        if (particles != null)
            particles.Stop();
        animator.Set(parameterNameActive, false);
        onDeactivate?.Invoke(this, _args);
    }

    public void MakeLarger()
    {
        _scaleIndex++;
        ApplyScale();
    }

    public bool Contains(Vector3 worldPoint) => bounds.Contains(Vector3.Transform(worldPoint, Object.ToLocal) with { Y = bounds.Center.Y });

    protected override void OnCreated()
    {
        _originScale = view.LocalScale;
        motionEntry.allowMotion = false;
        motionEntry.onClick += (_, _) => Deactivate();
    }

    private void ApplyScale()
    {
        if (_scaleIndex < scaleFactors.Length)
            Tween.Scale(view, _originScale * scaleFactors[_scaleIndex], scaleDuration);
    }
}
