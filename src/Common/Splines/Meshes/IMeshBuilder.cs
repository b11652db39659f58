namespace QuarnGeometry;

public interface IMeshBuilder
{
    void BuildMesh(Mesh mesh);
}
