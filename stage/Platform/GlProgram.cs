using System.Numerics;
using System.Text;
using Silk.NET.OpenGL;

namespace Stage;

/// <summary>A shader as the graphics card runs it.</summary>
internal sealed class GlProgram
{
    private const string Corners = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 cornerUv;
        layout(location = 2) in vec2 cornerShare;
        layout(location = 3) in vec4 cornerTint;
        uniform mat4 view;
        out vec2 uv;
        out vec2 share;
        out vec4 tint;
        void main()
        {
            uv = cornerUv;
            share = cornerShare;
            tint = cornerTint;
            gl_Position = view * vec4(position, 1.0);
        }
        """;

    // Textures hold their top row first, but a material's offset and scale count from the lower left.
    private const string Pixels = """
        #version 330 core
        in vec2 uv;
        in vec2 share;
        in vec4 tint;
        out vec4 result;
        vec4 premultiplied(vec4 color) { return vec4(color.rgb * color.a, color.a); }
        vec4 pixel(sampler2D picture, vec4 place)
        {
            vec2 point = vec2(uv.x, 1.0 - uv.y) * place.xy + place.zw;
            return texture(picture, vec2(point.x, 1.0 - point.y));
        }

        """;

    private readonly GL _gl;
    private readonly uint _id;
    private readonly int _view;
    private readonly (ShaderPropertyKind Kind, int Value, int Unit)[] _properties;

    public GlProgram(GL gl, Shader shader)
    {
        _gl = gl;
        _id = gl.CreateProgram();
        var corners = Compile(shader, ShaderType.VertexShader, Corners);
        var pixels = Compile(shader, ShaderType.FragmentShader, PixelCode(shader));
        gl.AttachShader(_id, corners);
        gl.AttachShader(_id, pixels);
        gl.LinkProgram(_id);
        gl.DeleteShader(corners);
        gl.DeleteShader(pixels);
        if (gl.GetProgram(_id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"Shader \"{shader.Name}\" doesn't link: {gl.GetProgramInfoLog(_id)}");

        gl.UseProgram(_id);
        _view = gl.GetUniformLocation(_id, "view");
        _properties = new (ShaderPropertyKind, int, int)[shader.Properties.Count];
        var units = 0;
        for (var i = 0; i < _properties.Length; i++)
        {
            var (name, kind, _) = shader.Properties[i];
            if (kind != ShaderPropertyKind.Texture)
            {
                _properties[i] = (kind, gl.GetUniformLocation(_id, name), -1);
                continue;
            }
            gl.Uniform1(gl.GetUniformLocation(_id, name), units);
            _properties[i] = (kind, gl.GetUniformLocation(_id, $"{name}_place"), units++);
        }
    }

    public unsafe void Use(in Matrix4x4 view)
    {
        _gl.UseProgram(_id);
        fixed (Matrix4x4* first = &view)
            _gl.UniformMatrix4(_view, 1, false, (float*)first);
    }

    /// <summary>Hands over everything but the textures themselves.</summary>
    public void SetValues(Material material)
    {
        for (var i = 0; i < _properties.Length; i++)
        {
            var value = material[i].Value;
            if (_properties[i].Kind == ShaderPropertyKind.Number)
                _gl.Uniform1(_properties[i].Value, value.X);
            else
                _gl.Uniform4(_properties[i].Value, value.X, value.Y, value.Z, value.W);
        }
    }

    /// <summary>The unit that a property's texture is bound to; -1 for other properties.</summary>
    public int UnitOf(int property) => _properties[property].Unit;

    public int PropertyCount => _properties.Length;

    private static string PixelCode(Shader shader)
    {
        var code = new StringBuilder(Pixels);
        foreach (var (name, kind, _) in shader.Properties)
        {
            code.Append(kind switch
            {
                ShaderPropertyKind.Number => $"uniform float {name};\n",
                ShaderPropertyKind.Texture => $"uniform sampler2D {name};\nuniform vec4 {name}_place;\n",
                _ => $"uniform vec4 {name};\n",
            });
        }
        code.Append("vec4 shade()\n{\n").Append(shader.Code).Append("\n}\nvoid main() { result = shade(); }\n");
        return code.ToString();
    }

    private uint Compile(Shader shader, ShaderType type, string code)
    {
        var part = _gl.CreateShader(type);
        _gl.ShaderSource(part, code);
        _gl.CompileShader(part);
        if (_gl.GetShader(part, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"Shader \"{shader.Name}\" doesn't compile: {_gl.GetShaderInfoLog(part)}\n{code}");
        return part;
    }
}
