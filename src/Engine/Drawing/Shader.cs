using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A program of the drawing context. A .glsl file holds its values and `vec4 paint(vec2 uv, vec4 tint)`, which gives a colour multiplied by its opacity.</summary>
internal sealed class Shader
{
    public const string Plain = "plain";

    /// <summary>Writes the opacity alone.</summary>
    public const string Mask = "mask";

    private const string Corners = """
        #version 330 core
        layout(location = 0) in vec3 at; layout(location = 1) in vec2 uv; layout(location = 2) in vec4 tint;
        layout(location = 3) in vec3 normal; layout(location = 4) in vec2 uv2;
        uniform mat4 toClip; uniform mat4 toWorld; uniform vec4 shade;
        out vec2 place; out vec4 colour; out vec3 facing; out vec2 place2; out vec3 world;
        void main()
        {
            place = uv; colour = tint * shade; place2 = uv2; facing = mat3(toWorld) * normal;
            vec4 there = toWorld * vec4(at, 1); world = there.xyz; gl_Position = toClip * there;
        }
        """;
    private const string Pixels = """
        #version 330 core
        in vec2 place; in vec4 colour; in vec3 facing; in vec2 place2; in vec3 world; out vec4 pixel;
        uniform sampler2D _MainTex; uniform sampler2D masks; uniform float outside;

        """;
    private const string End = "\nvoid main() { pixel = paint(place, colour); }";
    private const string MaskedEnd = "\nvoid main() { pixel = paint(place, colour) * abs(outside - texelFetch(masks, ivec2(gl_FragCoord.xy), 0).r); }";

    private static readonly Dictionary<string, string> s_own = new()
    {
        [Plain] = "vec4 paint(vec2 uv, vec4 tint) { return texture(_MainTex, uv) * tint; }",
        ["tinted"] = "uniform vec4 _Tint = vec4(1);\nvec4 paint(vec2 uv, vec4 tint) { return texture(_MainTex, uv) * tint * vec4(_Tint.rgb * _Tint.a, _Tint.a); }",
        [Mask] = "vec4 paint(vec2 uv, vec4 tint) { return vec4(texture(_MainTex, uv).a); }",
    };
    private static readonly Dictionary<(string Name, bool IsMasked), Shader> s_made = [];

    private readonly uint _program;
    private readonly Dictionary<string, int> _places = [];

    private Shader(string name, string body, bool isMasked)
    {
        var gl = Gpu.Gl;
        _program = gl.CreateProgram();
        foreach (var (type, source) in new[] { (ShaderType.VertexShader, Corners), (ShaderType.FragmentShader, Pixels + body + (isMasked ? MaskedEnd : End)) })
        {
            uint part = gl.CreateShader(type);
            gl.ShaderSource(part, source);
            gl.CompileShader(part);
            if (gl.GetShader(part, ShaderParameterName.CompileStatus) == 0)
                throw new FormatException($"Shader '{name}': {gl.GetShaderInfoLog(part)}");
            gl.AttachShader(_program, part);
        }
        gl.LinkProgram(_program);
    }

    /// <param name="isMasked">For drawables that heed masks.</param>
    public static Shader Of(string name, bool isMasked = false)
    {
        if (!s_made.TryGetValue((name, isMasked), out var shader))
            s_made[(name, isMasked)] = shader = Make(name, isMasked);
        return shader;
    }

    private static Shader Make(string name, bool isMasked)
    {
        try
        {
            string body = s_own.GetValueOrDefault(name) ?? (Assets.File(name, "", ".glsl") is { } file
                ? File.ReadAllText(file)
                : throw new FileNotFoundException($"there is no shader '{name}'" + Nearest.Hint(name, s_own.Keys.Concat(Assets.Files(".glsl").Select(it => Path.GetFileNameWithoutExtension(it))))));
            return new Shader(name, body, isMasked);
        }
        catch (Exception error) when (name != Plain)
        {
            // Told once; the game goes on with plain colours.
            Log.Error(error.Message);
            return Of(Plain, isMasked);
        }
    }

    /// <summary>Reads changed files again.</summary>
    public static void Forget() => s_made.Clear();

    public void Use() => Gpu.Gl.UseProgram(_program);

    /// <summary>-1 when the shader doesn't use it.</summary>
    public int Place(string value)
    {
        if (!_places.TryGetValue(value, out int place))
            _places[value] = place = Gpu.Gl.GetUniformLocation(_program, value);
        return place;
    }
}
