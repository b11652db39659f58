using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Tutorials.Scenarios.ContextTutorial;

public sealed class ContextTutorialTap : ContextTutorialBase
{
    [FromScene] private List<MotionEntryPointClick> _motionEntries = [];
    [FromScene] private int _virtualTapsCount = 3;

    /// <summary>Where the hand taps. None: the middle of the thing.</summary>
    [FromScene] private SceneObject? _target;

    protected override IEnumerable<MotionEntry> Entries => _motionEntries;

    protected override SceneObject[] Points => [Target];

    private SceneObject Target => _target != null ? _target : Next.Object;

    private MotionEntryPointClick Next => _motionEntries.Find(IsFree) ?? _motionEntries[0];

    public override AsyncState Execute(VirtualFinger finger) => finger.WaitTapList(new TapListArgs(Target, _virtualTapsCount, _motionEntries));

    protected override void OnStarted()
    {
        foreach (var entry in _motionEntries)
            entry.onClick += (_, _) => Count();
    }
}
