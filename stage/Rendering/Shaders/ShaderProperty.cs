namespace Stage;

/// <summary>A value that a shader takes from its material.</summary>
public sealed record ShaderProperty(string Name, ShaderPropertyKind Kind, Vector4 Default = default)
{
    /// <summary>What the renderer shows, or else the picture that the material names.</summary>
    public static readonly ShaderProperty MainTexture = new("_MainTex", ShaderPropertyKind.Texture);

    public static readonly ShaderProperty MainColor = new("_Color", Color.White);

    /// <summary>What is masked shows only in the masks that have the same number. Without the property it is 0.</summary>
    public static readonly ShaderProperty StencilMask = new("_StencilMask", 0f);

    public ShaderProperty(string name, float number) : this(name, ShaderPropertyKind.Number, (number, 0, 0, 0)) { }

    public ShaderProperty(string name, Color color) : this(name, ShaderPropertyKind.Color, color) { }

    /// <summary>What materials begin with. For a texture these are its scale and offset.</summary>
    public Vector4 Default { get; } = Kind == ShaderPropertyKind.Texture ? (1, 1, 0, 0) : Default;

    /// <summary>All materials take it from <see cref="Shaders.Global"/>.</summary>
    public bool IsGlobal { get; init; }

    internal NameId Id { get; } = Name;
}
