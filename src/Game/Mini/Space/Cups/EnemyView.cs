namespace MiniGames.Games.Quarn;

/// <summary>Who sits in the cup, and the light that shows where the next shot will land.</summary>
public sealed class EnemyView : Component
{
    [FromScene] private Picture _picture;
    [FromScene] private Sprite[] _skins = [];
    [FromScene] private Sprite[] _eyesOfSkins = [];
    [FromScene] private DrawnEyes _eyes;
    [FromScene] private EnemyLights _enemyLights;
    [FromScene] private Line _laser;
    [FromScene] private SceneObject _aim;

    /// <summary>The plate's edge, where the beam begins.</summary>
    [FromScene] private Vector3 _laserOffset = new(0, -0.8f, 0);

    public void ChangeSkin()
    {
        int skin = Dice.Int(0, _skins.Length);
        _picture.Sprite = _skins[skin];
        _eyes.Show(_eyesOfSkins[skin]);
    }

    public Tween ShowPrewarmLights(float seconds) => _enemyLights.Show(seconds);

    public void HidePrewarmLights() => _enemyLights.Hide();

    public void ShowLaserBeam(Vector3 target)
    {
        _laser.Points = [_laserOffset, new Vector3(0, -Vector3.Distance(Object.Position, target), 0)];
        _aim.Position = target;
        _laser.Object.Active = _aim.Active = true;
    }

    public void HideLaserBeam() => _laser.Object.Active = _aim.Active = false;
}
