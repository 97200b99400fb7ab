namespace Stage;

/// <summary>A value that a shader takes from its material.</summary>
public sealed record ShaderProperty(string Name, ShaderPropertyKind Kind, Vector4 Default = default)
{
    /// <summary>What the renderer shows, or else the picture that the material names.</summary>
    internal static readonly ShaderProperty MainTexture = new("_MainTex", ShaderPropertyKind.Texture);

    internal static readonly ShaderProperty MainColor = new("_Color", Color.White);

    /// <summary>What is masked shows only in the masks that have the same number. Without the property it is 0.</summary>
    internal static readonly ShaderProperty StencilMask = new("_StencilMask", 0f);

    internal ShaderProperty(string name, float number) : this(name, ShaderPropertyKind.Number, (number, 0, 0, 0)) { }

    internal ShaderProperty(string name, Color color) : this(name, ShaderPropertyKind.Color, color) { }

    /// <summary>What materials begin with. For a texture these are its scale and offset.</summary>
    public Vector4 Default { get; } = Kind == ShaderPropertyKind.Texture ? (1, 1, 0, 0) : Default;

    internal NameId Id { get; } = Name;

    /// <summary>Left, bottom, right and top of what is shown; everything until it is set.</summary>
    internal static ShaderProperty ClipRect(string name) => new(name, ShaderPropertyKind.Vector, (-1e9f, -1e9f, 1e9f, 1e9f));
}
