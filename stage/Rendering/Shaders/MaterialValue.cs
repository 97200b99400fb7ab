namespace Stage;

/// <summary>What a material sets for one property of its shader.</summary>
internal struct MaterialValue
{
    /// <summary>The value. Of numbers and switches only x counts; a texture has its scale and offset here.</summary>
    public Vector4 Vector;

    public Texture? Texture;

    /// <summary>Only for a property of many colors.</summary>
    public Color[]? Colors;

    /// <summary>See <see cref="ShaderProperty.IsGlobal"/>.</summary>
    public readonly bool IsGlobal;

    public MaterialValue(ShaderProperty property)
    {
        IsGlobal = property.IsGlobal;
        Vector = property.Default;
        if (property.Kind == ShaderPropertyKind.Colors)
            Colors = new Color[Shader.ColorCount];
    }

    public void Take(in MaterialValue source)
    {
        Vector = source.Vector;
        Texture = source.Texture;
        source.Colors?.CopyTo(Colors!, 0);
    }
}
