using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Hats;

/// <summary>A place for a hat: a friend with a scarf, or the tip of the spruce. Each holds one.</summary>
public sealed class HatsDrop : Component, IDropTarget
{
    // A colour that no hat has: hats only rest on the spruce.
    private const int NoScarf = -1;

    [FromScene] private List<SpriteColor> _spriteColors = [];
    [FromScene] private string _dropTrigger = "";
    [FromScene] private int _id = NoScarf;
    [FromScene] private SceneObject _rest;
    /// <summary>The outline that says "here is room".</summary>
    [FromScene] private BoolAnimator _gap;
    [FromScene] private Area _area;
    [Inject] private IEventBus _eventBus;
    private Character? _friend;

    /// <summary>The colour of the scarf.</summary>
    public int Id => _id;

    /// <summary>What the spruce does when a hat lands here.</summary>
    public string DropTrigger => _dropTrigger;

    /// <summary>Where a hat lies; it moves with the head.</summary>
    public SceneObject Rest => _rest;

    public bool Interactable { get; private set; } = true;

    public void Init(int id, string dropTrigger)
    {
        (_id, _dropTrigger) = (id, dropTrigger);
        _spriteColors.ForEach(part => part.SetSprite(id));
    }

    /// <summary>Free for a hat.</summary>
    public void SetInteractable(bool value)
    {
        Interactable = value;
        // A friend also says no. The spruce would keep fingers from its hat.
        _area.Enabled = value || _friend != null;
        ShowGap(value);
    }

    public void ShowGap(bool value) => _gap.SetValue(value);

    /// <summary>"Here!", while the child holds a hat.</summary>
    public void Call() => _gap.Object.Get<Animator>()!.Trigger("Call");

    public void Refuse()
    {
        if (_friend != null)
            _friend.RefuseAsync().Forget();
    }

    public void Hop()
    {
        if (_friend != null)
            _friend.HopAsync().Forget();
    }

    public void Cheer()
    {
        if (_friend != null)
            _friend.CheerAsync().Forget();
    }

    protected override void OnCreated() => _friend = Object.Get<Character>();

    public void OnDrop(Pointer pointer)
    {
        if (LooseThing.InHand<HatsDrag>(pointer) is not { } hat || hat.DropPoint == this)
            return;
        if (Interactable)
            _eventBus.Send(new HatDropBusEvent(hat, this));
        else
            _eventBus.Send(new HatRefusedBusEvent(this));
    }
}
