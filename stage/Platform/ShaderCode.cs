using System.Text;

namespace Stage;

/// <summary>The whole text of a shader as the graphics card compiles it.</summary>
internal static class ShaderCode
{
    public const string VertexShader = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 cornerUv;
        layout(location = 2) in vec2 cornerShare;
        layout(location = 3) in vec4 cornerTint;
        layout(location = 4) in float layer;
        uniform mat4 view;
        uniform float layerDepth; // 0 keeps the corners' own depth
        out vec2 uv;
        out vec2 share;
        out vec2 world;
        out vec4 tint;
        void main()
        {
            uv = vec2(cornerUv.x, 1.0 - cornerUv.y);
            share = cornerShare;
            world = position.xy;
            tint = cornerTint;
            gl_Position = view * vec4(position, 1.0);
            gl_ClipDistance[0] = gl_Position.z + gl_Position.w;
            if (layerDepth > 0.0)
                gl_Position.z = (1.0 - layer * layerDepth) * gl_Position.w;
        }
        """;

    /// <summary>
    /// What the code of every shader can use, beside a function <c>_NameAt(point)</c> and a <c>_NameIsSet</c> for each of its textures.
    /// </summary>
    private const string Common = """
        #version 330 core
        in vec2 uv;    // the point in the main picture's texture, from its lower left
        in vec2 share; // the point in the drawn shape, from its lower left, or the second coordinates of a mesh
        in vec2 world; // the point in the world
        in vec4 tint;  // premultiplied
        out vec4 result;
        uniform vec4 frame;

        vec4 premultiplied(vec4 color) { return vec4(color.rgb * color.a, color.a); }

        // The point on the screen, from -1 to 1, whatever is drawn into.
        vec2 screen() { return gl_FragCoord.xy * frame.xy + frame.zw; }

        // 1 in a rectangle of left, bottom, right and top, 0 outside of it, with a smooth edge.
        float inside(vec4 sides, vec2 point)
        {
            vec2 pixel = max(fwidth(point), 0.000001);
            vec4 depth = clamp(vec4(point - sides.xy, sides.zw - point) / pixel.xyxy + 0.5, 0.0, 1.0);
            return depth.x * depth.y * depth.z * depth.w;
        }

        // Goes from 0 to 1 while the progress does, first where the pattern is dark.
        float reached(float pattern, float progress, float softness)
        {
            float soft = max(softness, 0.001);
            return smoothstep(0.0, 1.0, (progress * (1.0 + soft) - pattern) / soft);
        }

        // Less than a step of a color, spread evenly: it hides the steps of slow gradients.
        float grain() { return (fract(dot(floor(gl_FragCoord.xy), vec2(0.7549, 0.5698))) - 0.5) / 255.0; }

        // Textures hold their top row first.
        vec4 pixel(sampler2D texels, vec4 place, vec2 point)
        {
            vec2 at = point * place.xy + place.zw;
            return texture(texels, vec2(at.x, 1.0 - at.y));
        }

        """;

    private const string Picture = """
        vec4 picture() { return picture(uv); }
        vec4 shape(vec2 point) { return vec4(picture(point).a); }
        vec4 shape() { return shape(uv); }

        """;

    public static string FragmentShader(Shader shader)
    {
        var text = new StringBuilder(Common);
        foreach (var property in shader.Properties)
            text.Append(Declare(property.Name, property.Kind));
        text.Append(shader.Properties.Contains(ShaderProperty.MainTexture)
            ? "vec4 picture(vec2 point) { return _MainTexAt(point); }\n"
            : "vec4 picture(vec2 point) { return vec4(1.0); }\n");
        return text.Append(Picture).Append("#line 1\n").Append(shader.Code).Append("\nvoid main() { result = shade(); }\n").ToString();
    }

    private static string Declare(string name, ShaderPropertyKind kind) => kind switch
    {
        ShaderPropertyKind.Number => $"uniform float {name};\n",
        ShaderPropertyKind.Switch => $"uniform bool {name};\n",
        ShaderPropertyKind.Colors => $"uniform vec4 {name}[{Shader.ColorCount}];\n",
        ShaderPropertyKind.Texture => $$"""
            uniform sampler2D {{name}};
            uniform vec4 {{name}}Place;
            uniform bool {{name}}IsSet;
            vec4 {{name}}At(vec2 point) { return pixel({{name}}, {{name}}Place, point); }

            """,
        _ => $"uniform vec4 {name};\n",
    };
}
