using System.Numerics;
using Silk.NET.OpenGL;

namespace Stage;

/// <summary>A shader as the graphics card runs it.</summary>
internal sealed class GlProgram
{
    private readonly GL _gl;
    private readonly uint _id;
    private readonly int _view;
    private readonly int _frame;
    private readonly int _layerDepth;
    private readonly GlUniforms _values;

    public GlProgram(GL gl, Shader shader)
    {
        _gl = gl;
        _id = gl.CreateProgram();
        var corners = Compile(shader, ShaderType.VertexShader, ShaderCode.VertexShader);
        var pixels = Compile(shader, ShaderType.FragmentShader, ShaderCode.FragmentShader(shader));
        gl.AttachShader(_id, corners);
        gl.AttachShader(_id, pixels);
        gl.LinkProgram(_id);
        gl.DeleteShader(corners);
        gl.DeleteShader(pixels);
        if (gl.GetProgram(_id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"Shader \"{shader.Name}\" doesn't link: {gl.GetProgramInfoLog(_id)}");

        _view = gl.GetUniformLocation(_id, "view");
        _frame = gl.GetUniformLocation(_id, "frame");
        _layerDepth = gl.GetUniformLocation(_id, "layerDepth");
        _values = new GlUniforms(gl, _id, shader.Properties);
        Textures = [.. TexturesOf(shader.Properties)];
        gl.UseProgram(_id);
        for (var unit = 0; unit < Textures.Length; unit++)
            gl.Uniform1(Textures[unit].Place, unit);
    }

    /// <summary>The textures that its code reads; the index of each is its texture unit.</summary>
    public GlTexture[] Textures { get; }

    /// <param name="frame">See <see cref="GlViewport.Frame"/>.</param>
    /// <param name="layerDepth">See <see cref="GlDepth.LayerDepth"/>.</param>
    public unsafe void Use(in Matrix4x4 view, Vector4 frame, float layerDepth)
    {
        _gl.UseProgram(_id);
        fixed (Matrix4x4* first = &view)
            _gl.UniformMatrix4(_view, 1, false, (float*)first);
        _gl.Uniform4(_frame, frame.X, frame.Y, frame.Z, frame.W);
        _gl.Uniform1(_layerDepth, layerDepth);
    }

    /// <summary>Hands over everything but the textures themselves.</summary>
    public void SetValues(Material material) => _values.Set(material);

    private IEnumerable<GlTexture> TexturesOf(IReadOnlyList<ShaderProperty> properties)
    {
        for (var i = 0; i < properties.Count; i++)
            if (properties[i].Kind == ShaderPropertyKind.Texture && _gl.GetUniformLocation(_id, properties[i].Name) is >= 0 and var place)
                yield return new GlTexture(place, i, properties[i] == ShaderProperty.MainTexture);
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
