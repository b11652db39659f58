namespace QuarnFx.MeshFx;

/// <summary>One kind of values of all points of a mesh.</summary>
public interface IQuarnMeshChannel
{
    void Read(Mesh mesh);

    void Write(Mesh mesh);
}

public class QuarnMeshChannelPosition : IQuarnMeshChannel
{
    public List<Vector3> values { get; } = [];

    public void Read(Mesh mesh)
    {
        values.Clear();
        values.AddRange(mesh.Points);
    }

    public void Write(Mesh mesh) => mesh.Points = [.. values];
}

public class QuarnMeshChannelColor : IQuarnMeshChannel
{
    public Color defaultColor = new(1, 1, 1);

    public List<Color> values { get; } = [];

    public void Read(Mesh mesh)
    {
        values.Clear();
        values.AddRange(mesh.Colors.Length == mesh.Points.Length ? mesh.Colors : Enumerable.Repeat(defaultColor, mesh.Points.Length));
    }

    public void Write(Mesh mesh)
    {
        if (mesh.Colors.Length != values.Count)
            mesh.Colors = new Color[values.Count];
        values.CopyTo(mesh.Colors);
        mesh.Changed();
    }
}

public class QuarnMeshReader(Mesh mesh, IEnumerable<IQuarnMeshChannel> channels)
{
    private readonly IQuarnMeshChannel[] _channels = [.. channels];

    public void Read()
    {
        foreach (var channel in _channels)
            channel.Read(mesh);
    }
}

public class QuarnMeshWriter(Mesh mesh, IEnumerable<IQuarnMeshChannel> channels)
{
    private readonly IQuarnMeshChannel[] _channels = [.. channels];

    public void Write()
    {
        foreach (var channel in _channels)
            channel.Write(mesh);
    }
}
