namespace Stage;

/// <summary>
/// A way to colour what is drawn, with the properties that materials set for it.
/// Its code is the body of <c>vec4 shade()</c> and gives a premultiplied colour.
/// </summary>
public sealed class Shader : Asset
{
    internal Shader(string name, string code, params ShaderProperty[] properties)
    {
        Name = name;
        Code = code;
        Properties = properties;
    }

    public IReadOnlyList<ShaderProperty> Properties { get; }

    internal string Code { get; }

    /// <summary>-1 when the shader has no such property.</summary>
    internal int Find(string property)
    {
        for (var i = 0; i < Properties.Count; i++)
            if (Properties[i].Name == property)
                return i;
        return -1;
    }
}
