namespace Stage;

/// <summary>A value that a shader takes from its material.</summary>
public sealed record ShaderProperty(string Name, ShaderPropertyKind Kind, Vector4 Default = default);
