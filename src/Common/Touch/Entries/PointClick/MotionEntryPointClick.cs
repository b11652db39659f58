using CoreUtils.Core;
using Utils.Core;
using Utils.Motions.Components;
using Utils.Motions.Core.PointClick.Components;
using Utils.PointersEvents;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace Utils.Motions.Core.PointClick;

/// <summary>Can be clicked, like a door.</summary>
public class MotionEntryPointClick : MotionEntry
{
    private ISoundController? _soundController;
    private bool _ignoreMotions;

    [FromScene] public ApplyAction? onClickAction;
    [FromScene] public ApplyAsyncAction? onClickAsyncAction;
    [FromScene] public MotionEntryAsyncActionMode asyncMode = MotionEntryAsyncActionMode.DisableMotions;
    [FromScene] public MotionSoundPointClick? sounds;

    /// <summary>A finger that was pressed here comes over the thing.</summary>
    public event MotionEntryEvent? onEnter;

    public event MotionEntryEvent? onLeave;

    public bool isWaiting { get; set; }

    public override bool isBusy => isWaiting;

    public void Inject(ISoundController? soundController) => _soundController = soundController;

    public override void Init()
    {
        base.Init();
        var injector = new PointClickComponentInjector(this, _soundController);
        var components = Object.GetAll<PointClickComponent>();
        foreach (var component in components)
            injector.Inject(component);
        foreach (var component in components)
            component.Init();
    }

    public void Enter(PointerEvent e)
    {
        OnMotion(e);
        OnEnter(e);
        Raise(onEnter, e);
    }

    public void Leave(PointerEvent e)
    {
        OnMotion(e);
        OnLeave(e);
        Raise(onLeave, e);
    }

    public void AllowMotion() => allowMotion = true;

    public void SetIgnoreMotion(bool value) => _ignoreMotions = value;

    protected virtual void OnEnter(PointerEvent e) { }

    protected virtual void OnLeave(PointerEvent e) { }

    protected override void OnClick(PointerEvent e)
    {
        if (onClickAction != null)
            onClickAction.Apply();
        if (onClickAsyncAction == null || _ignoreMotions)
            return;
        if (asyncMode == MotionEntryAsyncActionMode.DisableMotions)
            RunAsyncActionDisableMotions(onClickAsyncAction);
        else if (asyncMode == MotionEntryAsyncActionMode.IgnoreMotions)
            RunAsyncActionIgnoreMotions(onClickAsyncAction);
        else
            onClickAsyncAction.ApplyAsync();
    }

    private void RunAsyncActionDisableMotions(ApplyAsyncAction action)
    {
        allowMotion = false;
        Planner.Chain().AddFunc(action.ApplyAsync).AddAction(AllowMotion, CommandAttributes.InvokeOnTerminate);
    }

    private void RunAsyncActionIgnoreMotions(ApplyAsyncAction action)
    {
        SetIgnoreMotion(true);
        Planner.Chain().AddFunc(action.ApplyAsync).AddAction(SetIgnoreMotion, false, CommandAttributes.InvokeOnTerminate);
    }
}
