namespace QuarnFx.MeshFx;

/// <summary>Lets waves run over the texture coordinates of a model.</summary>
[Needs(typeof(Model))]
public class QuarnMeshWaves : Component
{
    private Mesh _mesh;
    private Vector2[] _originUvs = [], _uvs = [];

    [FromScene] public QuarnHarmonic[] harmonics = [];

    /// <summary>0 or 1, which is read and which is written.</summary>
    [FromScene] public int uvOriginChannel, uvChannel = 1;

    protected override void OnCreated()
    {
        _mesh = Object.Get<Model>()!.OwnMesh;
        _originUvs = [.. uvOriginChannel == 0 ? _mesh.Uv : _mesh.Uv2];
        _uvs = new Vector2[_originUvs.Length];
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < _uvs.Length; i++)
        {
            float sum = 0;
            foreach (var harmonic in harmonics)
                sum += harmonic.GetValue(_originUvs[i], Clock.SceneNow);
            _uvs[i] = new Vector2(sum);
        }
        if (uvChannel == 0)
            _mesh.Uv = _uvs;
        else
            _mesh.Uv2 = _uvs;
    }
}

public class QuarnHarmonic
{
    public float offset;
    public float amplitude;
    public Vector2 velocity = Vector2.UnitX;

    public float GetValue(Vector2 position, float time) => amplitude * MathF.Sin(offset + Vector2.Dot(position, velocity) * time);
}
