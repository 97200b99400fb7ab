using Silk.NET.OpenGL;

namespace Stage;

/// <summary>Hands the values of materials to a program: everything but the textures themselves.</summary>
internal sealed class GlUniforms(GL gl, uint program, IReadOnlyList<ShaderProperty> properties)
{
    private readonly (ShaderPropertyKind Kind, int Place, int IsSet)[] _properties =
    [
        .. properties.Select(p => p.Kind == ShaderPropertyKind.Texture
            ? (p.Kind, gl.GetUniformLocation(program, $"{p.Name}Place"), gl.GetUniformLocation(program, $"{p.Name}IsSet"))
            : (p.Kind, gl.GetUniformLocation(program, p.Name), 0)),
    ];

    /// <summary>The program must be in use.</summary>
    public unsafe void Set(Material material)
    {
        for (var i = 0; i < _properties.Length; i++)
        {
            var (kind, place, isSet) = _properties[i];
            if (place < 0)
                continue;
            ref readonly var value = ref material[i];
            switch (kind)
            {
                case ShaderPropertyKind.Number:
                    gl.Uniform1(place, value.Vector.X);
                    break;
                case ShaderPropertyKind.Switch:
                    gl.Uniform1(place, (int)value.Vector.X);
                    break;
                case ShaderPropertyKind.Colors:
                    fixed (Color* first = value.Colors)
                        gl.Uniform4(place, Shader.ColorCount, (float*)first);
                    break;
                case ShaderPropertyKind.Texture:
                    gl.Uniform1(isSet, value.Texture == null ? 0 : 1);
                    goto default;
                default:
                    gl.Uniform4(place, value.Vector.X, value.Vector.Y, value.Vector.Z, value.Vector.W);
                    break;
            }
        }
    }
}
