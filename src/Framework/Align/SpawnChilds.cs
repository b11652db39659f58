using Quarn.Core;

namespace Quarn.Controls.Align;

/// <summary>Makes copies from one place to another when the scene begins, such as the flowers of a meadow. The modules beside it make each one different.</summary>
public sealed class SpawnChilds : Component
{
    [FromScene] private NoiseIndex _prototype = new();
    [FromScene] private float _spawnStep = 1;
    [FromScene] private SceneObject _start;
    [FromScene] private SceneObject _finish;
    [FromScene] private SceneObject[] _prototypes = [];

    protected override void OnCreated()
    {
        var way = _finish.Position - _start.Position;
        float length = way.Length();
        if (_prototypes.Length == 0 || _spawnStep <= 0)
            return;
        for (float u = 0; u <= length; u += _spawnStep)
        {
            var copy = SceneObject.Copy(_prototypes[_prototype.GetNoiseValue(u, _prototypes.Length)], Object);
            copy.Position = _start.Position + way * (length == 0 ? 0 : u / length);
            foreach (var module in Object.GetAll<SpawnModule>())
                module.Apply(u, copy);
        }
    }
}

/// <summary>Changes a copy by chance. Neighbours get similar values, and each place always the same.</summary>
public abstract class SpawnModule : Component
{
    public abstract void Apply(float u, SceneObject it);
}

/// <summary>Turns some of them round.</summary>
public sealed class NoiseFlipXModule : SpawnModule
{
    [FromScene] private float _scale = 1;

    public override void Apply(float u, SceneObject it)
    {
        if (NoiseIndex.GetNoiseValue(u, _scale, 2) == 1)
            it.LocalScale *= new Vector3(-1, 1, 1);
    }
}

public sealed class NoiseOffsetModule : SpawnModule
{
    [FromScene] private Noise _offsetX = new();
    [FromScene] private Noise _offsetY = new();

    public override void Apply(float u, SceneObject it) => it.Position += new Vector3(_offsetX.GetNoiseValue(u), _offsetY.GetNoiseValue(u), 0);
}

public sealed class NoiseScaleModule : SpawnModule
{
    [FromScene] private Noise _scale = new();

    public override void Apply(float u, SceneObject it) => it.LocalScale *= _scale.GetNoiseValue(u);
}

public sealed class SpriteNoiseColorModule : SpawnModule
{
    [FromScene] private Noise _colorR = new();
    [FromScene] private Noise _colorG = new();
    [FromScene] private Noise _colorB = new();
    [FromScene] private Noise _colorA = new();

    public override void Apply(float u, SceneObject it)
    {
        var color = new Color(_colorR.GetNoiseValue(u), _colorG.GetNoiseValue(u), _colorB.GetNoiseValue(u), _colorA.GetNoiseValue(u));
        foreach (var picture in it.FindAll<Picture>(inactive: true))
            picture.Color = color;
    }
}
