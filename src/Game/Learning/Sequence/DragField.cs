using Metagame.Audio;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.Sequence;

/// <summary>The tub with the missing socks.</summary>
public sealed class DragField : Component
{
    [FromScene] private SocksTierConfig _config;
    [FromScene] private Picture _fieldSpriteRenderer;
    [FromScene] private float _xSize = 4;
    [FromScene] private float _offset = 0.06f;
    [FromScene] private float _rimWidth = 2.6f;
    [FromScene] private SceneObject _world;
    [FromScene] private string _hideAnimationTriggerName = "Hide";
    [FromScene] private float _showSockSeconds = 0.2f;
    [FromScene] private float _idleSeconds = 4;
    [FromScene] private float _bounceSeconds = 0.5f;
    [FromScene] private Animator _animator;
    [Inject] private SequenceAudioFxService _fxService;
    private List<DragSock> _socks = [];

    public void Init(List<string> dragSequence)
    {
        if (dragSequence.Count > _socks.Count)
            throw new InvalidOperationException($"The tub holds {_socks.Count} socks, not {dragSequence.Count}");
        LayoutSetUp(dragSequence.Count);
        for (int i = 0; i < _socks.Count; i++)
        {
            if (i < dragSequence.Count)
                _socks[i].Init(dragSequence[i], _config.GetSockSprite(dragSequence[i]));
            else
                _socks[i].Object.Active = false;
        }
    }

    /// <summary>Those that are still in the tub.</summary>
    public void SetTouchable(bool value) => _socks.ForEach(sock => sock.SetTouchable(value && !sock.IsBlocked));

    /// <summary>The first one that is still in the tub.</summary>
    public DragSock? GetSock() => _socks.Find(sock => !sock.IsBlocked && sock.Object.IsActive);

    public void Show() => Object.Promise(ShowSocks);

    public void PlayIdleAnimation() => Object.Promise(Idle);

    public void HidePool() => _animator.Trigger(_hideAnimationTriggerName);

    protected override void OnCreated() => _socks = Object.FindAll<DragSock>();

    // The socks stand as for a full tub. With fewer the tub is narrower, and they move to its middle.
    private void LayoutSetUp(int count)
    {
        _fieldSpriteRenderer.Size = _fieldSpriteRenderer.Size with { X = (_xSize * 0.7f + _offset * 8) * count + _rimWidth };
        float half = (_offset + _xSize * 0.7f * _world.Scale.X) / 2;
        foreach (var sock in _socks)
            sock.Object.Parent!.Position += new Vector3(half * (_socks.Count - count), 0, 0);
    }

    private async Promise ShowSocks()
    {
        _fxService.PlaySockSound();
        foreach (var sock in _socks)
        {
            sock.Show();
            await Timeline.Delay(_showSockSeconds);
        }
    }

    private async Promise Idle()
    {
        while (true)
        {
            await Timeline.Delay(_idleSeconds);
            foreach (var sock in _socks)
            {
                sock.Bounce();
                await Timeline.Delay(_bounceSeconds);
            }
        }
    }
}
