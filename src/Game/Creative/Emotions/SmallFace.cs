namespace CreativeGames.Games.Emotions;

/// <summary>The friend's own face in a place of the drawer, with the part that is offered there.</summary>
public sealed class SmallFace : Component
{
    [FromScene] private SceneObject _thing;
    [FromScene] private Picture _head;
    [FromScene] private Picture _ears;
    [FromScene] private Picture _eyes;
    [FromScene] private Picture _mouth;
    [FromScene] private SceneObject _icon;
    [FromScene] private float _scale = 0.35f;
    /// <summary>So that much hair has room.</summary>
    [FromScene] private float _hairScale = 0.27f;

    public void Show(CharacterHeadSet head, EmotionsMenuPage part)
    {
        bool hasFace = part is EmotionsMenuPage.Hair or EmotionsMenuPage.Eyes or EmotionsMenuPage.Mouth;
        (_head.Sprite, _ears.Sprite) = hasFace ? (head.Head, head.Ears) : (null, null);
        _eyes.Object.Active = part is EmotionsMenuPage.Hair or EmotionsMenuPage.Mouth;
        _mouth.Object.Active = part is EmotionsMenuPage.Hair or EmotionsMenuPage.Eyes;
        var mouthPlace = new Vector3(0, head.MouthHeight, 0);
        _mouth.Object.LocalPosition = mouthPlace;
        _icon.LocalPosition = part == EmotionsMenuPage.Mouth ? mouthPlace : Vector3.Zero;
        _thing.LocalScale = new Vector3(part == EmotionsMenuPage.Hair ? _hairScale : _scale);
        _thing.LocalPosition = new Vector3(0, part == EmotionsMenuPage.Hair ? -0.4f : -0.14f, 0);
    }
}
