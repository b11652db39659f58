using MiniGames.Core;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Teeth.ClearTeeth;

public enum BacteriaDieReason { None, Killed, Clone, Suicide }

/// <param name="slashId">The same for all hits of one stroke; none when the level itself ends it.</param>
public readonly record struct BacteriaHitArgs(Vector3 direction, object? slashId);

/// <summary>The life of a bacterium: it comes, plays until it is hit often enough, is dazed, and goes.</summary>
public sealed class AsyncBehaviourBacteria : Component, IAsyncBehaviourInjectFactory
{
    private AsyncBehaviourCloneList _start, _loop, _hit, _die;
    private AsyncBehaviourCloneList? _current;
    private Bacteria _bacteria;
    private BacteriaHitArgs _lastHit;
    private int _hitsCount;
    private bool _isImmortal;

    [FromScene] public int hitsCount = 1;

    /// <summary>After a hit further ones don't count for so long.</summary>
    [FromScene] public float hitTimeout = 0.2f;
    [FromScene] public AsyncBehaviour[] startBehaviour = [], loopBehaviour = [], hitBehaviour = [], dieBehaviour = [];
    [FromScene] public AudioModel? hitSound;
    [Inject] private ISoundController _soundController;

    /// <summary>With the number of hits so far.</summary>
    public event Action<int>? onHit;

    public BacteriaDieReason dieReason { get; private set; }

    public void Inject(Bacteria bacteria)
    {
        _bacteria = bacteria;
        _start = new AsyncBehaviourCloneList(startBehaviour, Object, this);
        _loop = new AsyncBehaviourCloneLoop(loopBehaviour, Object, this);
        _hit = new AsyncBehaviourCloneList(hitBehaviour, Object, this);
        _die = new AsyncBehaviourCloneList(dieBehaviour, Object, this);
    }

    void IAsyncBehaviourInjectFactory.Inject(AsyncBehaviour behaviour) => (behaviour as BacteriaBehaviour)?.Inject(_bacteria);

    public AsyncChain Run()
    {
        (dieReason, _hitsCount, _isImmortal) = (BacteriaDieReason.None, 0, false);
        return Planner.Chain(Object)
            .AddFunc(() => Begin(_start).Run())
            .AddFunc(() => _hitsCount >= hitsCount || dieReason != BacteriaDieReason.None ? Planner.Empty() : Begin(_loop).Run())
            .AddAction(() => dieReason = BacteriaDieReason.Killed)
            .AddFunc(() => Begin(_hit).Run(_lastHit))
            .AddFunc(() => Begin(_die).Run(_lastHit));
    }

    public void ReportHit(BacteriaHitArgs hit)
    {
        if (_isImmortal || dieReason != BacteriaDieReason.None)
            return;
        _soundController.Play(hitSound);
        _lastHit = hit;
        _isImmortal = true;
        Planner.Chain(Object).AddTimeout(hitTimeout).AddAction(() => _isImmortal = false);
        // The first hit bursts its bubble.
        _bacteria.bubble.Active = false;
        _hitsCount++;
        onHit?.Invoke(_hitsCount);
        if (_hitsCount >= hitsCount)
            _current?.Terminate();
    }

    /// <summary>The level is over.</summary>
    public void ReportKill(BacteriaHitArgs hit)
    {
        if (dieReason != BacteriaDieReason.None)
            return;
        (_lastHit, _hitsCount) = (hit, hitsCount);
        _current?.Terminate();
    }

    private AsyncBehaviourCloneList Begin(AsyncBehaviourCloneList phase) => _current = phase;
}
