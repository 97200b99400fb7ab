namespace Stage;

public enum ShaderPropertyKind
{
    Number,
    Vector,
    Color,

    /// <summary>A row of <see cref="Shader.ColorCount"/> colors.</summary>
    Colors,

    Texture,

    /// <summary>On or off.</summary>
    Switch,
}
