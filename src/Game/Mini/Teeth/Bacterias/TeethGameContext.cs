/*
 * Ties the strokes to the bacteria: each frame, while the slash object is active, the living ones
 * are tested against the stroke and hit. Deaths come back through the spawner's onDie and become
 * spray or progress. Begin and End switch both on and off.
 */
using MiniGames.UI;
using Utils.Motions.Slash;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>What holds during the whole hunt: strokes cut, and whoever goes leaves its traces.</summary>
public sealed class TeethGameContext : Component
{
    private MiniGameProgress _progress;
    private Camera _camera;

    [FromScene] public MotionListenerSlash slash;
    [FromScene] private BacteriasSpawner _bacteriasSpawner;
    [FromScene] private BacteriasFxPool[] _fxPools = [];

    public void Begin(MiniGameProgress progress)
    {
        (_progress, _camera) = (progress, Camera.Main!);
        // Each Begin needs its End, or the handler stays subscribed and the next game handles
        // every death twice.
        _bacteriasSpawner.onDie += BacteriasSpawnerOnDie;
        slash.Object.Active = true;
    }

    public void End()
    {
        _bacteriasSpawner.onDie -= BacteriasSpawnerOnDie;
        slash.Object.Active = false;
        foreach (var fx in _fxPools)
            fx.PauseSprays();
    }

    /// <summary>No new ones come either.</summary>
    public void KillAllBacterias()
    {
        _bacteriasSpawner.KillAllBacterias();
        _bacteriasSpawner.allowSpawn = false;
    }

    protected override void OnFrame()
    {
        if (slash.Object.IsActive)
            _bacteriasSpawner.ForeachAliveBacteria(Cut);
    }

    private void Cut(Bacteria bacteria)
    {
        // One that is already dying takes no more hits.
        if (bacteria.dieReason != BacteriaDieReason.None)
            return;
        // The first part that is cut is enough, so a bacterium takes at most one hit a frame from
        // here.
        foreach (var args in bacteria.GetTrailIntersectionArgs(_camera))
            if (slash.Intersection(args) is { intersection: true } cut)
            {
                // The hit carries the direction and length of the cut: from (1, 1) to (3, 2) gives
                // (2, 1).
                bacteria.Hit(new BacteriaHitArgs(cut.worldSegment.p1 - cut.worldSegment.p0, cut.slashId));
                return;
            }
    }

    private void BacteriasSpawnerOnDie(Bacteria bacteria)
    {
        if (bacteria.dieReason == BacteriaDieReason.Suicide)
            bacteria.fxPool.Spray();
        else if (bacteria.dieReason == BacteriaDieReason.Killed)
            _progress.SetValue(_bacteriasSpawner.killedCounter, animated: true);
    }
}
