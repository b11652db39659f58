using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Emotions;

/// <summary>A friend at the mirror. Everything it wears can be exchanged while it looks on.</summary>
public sealed class Character : Component
{
    private const string ChangeTrigger = "change", ShowTrigger = "show", HideTrigger = "hide";

    [FromScene] private CharacterConfig _config;
    [FromScene] private Picture _body;
    [FromScene] private Picture _head;
    [FromScene] private Picture _ears;
    [FromScene] private Picture _hair;
    [FromScene] private Picture _cloth;
    [FromScene] private Picture _clothHead;
    [FromScene] private Picture _mouth;
    [FromScene] private Picture _brows;
    [FromScene] private Picture _eyeLeft1;
    [FromScene] private Picture _eyeRight1;
    [FromScene] private Picture _eyeLeft2;
    [FromScene] private Picture _eyeRight2;
    [FromScene] private SceneObject _viewTransform;
    [FromScene] private CharacterBlinkController _blinkController;
    [FromScene] private float _effectChangeTime = 0.2f;
    /// <summary>Until a part is small enough to be exchanged.</summary>
    [FromScene] private float _partChangeTime = 0.15f;
    private SceneObject? _currentEffect;
    private SceneObject? _currentEffectTemplate;

    /// <summary>The saved record itself, so that changes are kept.</summary>
    public CharacterSettings Settings { get; private set; } = new();

    public void Init(CharacterSettings settings)
    {
        Settings = settings;
        var head = _config.Head(settings.Id);
        (_head.Sprite, _ears.Sprite, _body.Sprite) = (head.Head, head.Ears, head.Body);
        _mouth.Object.LocalPosition = new Vector3(0, head.MouthHeight, 0);
        _blinkController.SetLids(head.Lid);
        SetParts();
        Object.Promise(SetEffect, true);
    }

    /// <summary>Shows what has changed in the settings.</summary>
    public void ChangePart(EmotionsMenuPage part)
    {
        switch (part)
        {
            case EmotionsMenuPage.Hair:
                Animate(_hair, ChangeTrigger);
                this.Promise(ChangePartsAsync);
                break;
            case EmotionsMenuPage.Cloth:
                var cloth = _config.Cloth(Settings.Cloth);
                AnimateExchange(_cloth, cloth?.Sprite);
                AnimateExchange(_clothHead, cloth?.Sprite2);
                this.Promise(ChangePartsAsync);
                break;
            case EmotionsMenuPage.Eyes:
                this.Promise(ChangeEyesAsync);
                SpawnSmallEffect(_config.Eyes(Settings.Eyes).EffectTemplate);
                break;
            case EmotionsMenuPage.Mouth:
                Animate(_mouth, ChangeTrigger);
                this.Promise(ChangePartsAsync);
                SpawnSmallEffect(_config.Mouth(Settings.Mouth).EffectTemplate);
                break;
            default:
                Object.Promise(SetEffect, false);
                break;
        }
    }

    private static void Animate(Picture part, string trigger) => part.Object.Get<Animator>()!.Trigger(trigger);

    private static void AnimateExchange(Picture part, Sprite? next)
    {
        if (part.Sprite != null || next != null)
            Animate(part, part.Sprite == null ? ShowTrigger : next == null ? HideTrigger : ChangeTrigger);
    }

    private void SetParts()
    {
        _hair.Sprite = _config.Hair(Settings.Hair).Sprite;
        _mouth.Sprite = _config.Mouth(Settings.Mouth).Sprite;
        var eyes = _config.Eyes(Settings.Eyes);
        _brows.Sprite = eyes.Brows;
        _eyeLeft1.Sprite = _eyeRight1.Sprite = eyes.EyesBack;
        _eyeLeft2.Sprite = _eyeRight2.Sprite = eyes.EyesFront;
        var cloth = _config.Cloth(Settings.Cloth);
        _cloth.Sprite = cloth?.Sprite;
        _clothHead.Sprite = cloth?.Sprite2;
    }

    private async Promise ChangePartsAsync()
    {
        await Timeline.Delay(_partChangeTime);
        SetParts();
    }

    private async Promise ChangeEyesAsync()
    {
        _blinkController.Blink(closeEyes: true);
        SetParts();
        await Timeline.Delay(_effectChangeTime);
        _blinkController.Blink(closeEyes: false);
    }

    private void SpawnSmallEffect(SceneObject? template)
    {
        if (template != null)
            SceneObject.Copy(template, _viewTransform);
    }

    private async Promise SetEffect(bool instant)
    {
        var template = _config.Effect(Settings.Effect)?.Template;
        if (template == _currentEffectTemplate)
            return;
        _currentEffectTemplate = template;
        if (_currentEffect != null)
        {
            if (!instant)
            {
                _currentEffect.Get<Animator>()!.Trigger(HideTrigger);
                await Timeline.Delay(_effectChangeTime);
            }
            _currentEffect.Destroy();
        }
        if (template == null)
            return;
        _currentEffect = SceneObject.Copy(template, _viewTransform);
        _currentEffect.Get<Animator>()!.Trigger(instant ? "showInstant" : "showSimple");
    }
}
