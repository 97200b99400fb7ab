namespace Stage;

/// <summary>
/// A way to color what is drawn, with the properties that materials set for it.
/// Its code has a function <c>vec4 shade()</c> that gives a premultiplied color; <see cref="ShaderCode"/> lists what it can use.
/// It is compiled when it is first drawn with, once for all materials: keep each in a <c>static readonly</c> field.
/// </summary>
public sealed class Shader : Asset
{
    public const int ColorCount = 16;

    public Shader(string name, string code, params ShaderProperty[] properties)
    {
        Name = name;
        Code = code;
        Properties = properties;
    }

    public IReadOnlyList<ShaderProperty> Properties { get; }

    internal string Code { get; }

    /// <summary>-1 when the shader has no such property.</summary>
    internal int Find(NameId property)
    {
        for (var i = 0; i < Properties.Count; i++)
            if (Properties[i].Id == property)
                return i;
        return -1;
    }
}
