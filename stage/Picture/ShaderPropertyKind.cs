namespace Stage;

public enum ShaderPropertyKind
{
    Number,
    Vector,
    Color,
    Texture,
}
