namespace Stage;

/// <summary>A shader with values for its properties. What several renderers share changes on all of them.</summary>
public sealed class Material : Asset
{
    private readonly (Vector4 Value, Texture? Texture)[] _values;

    public Material(Shader shader)
    {
        Shader = shader;
        _values = new (Vector4, Texture?)[shader.Properties.Count];
        for (var i = 0; i < _values.Length; i++)
            _values[i].Value = shader.Properties[i].Default;
    }

    /// <summary>A copy with all of its values.</summary>
    public Material(Material source)
    {
        Name = source.Name;
        Shader = source.Shader;
        _values = [.. source._values];
    }

    public Shader Shader { get; }

    /// <summary>Null, and a line in the log, when no shader has this name.</summary>
    public static Material? From(string shader) => Shaders.Find(shader) is { } found ? new Material(found) : null;

    public bool Has(string property) => Shader.Find(property) >= 0;

    /// <summary>Black and clear when the shader has no such property.</summary>
    public Color GetColor(string property) => ValueOf(property);

    public void SetColor(string property, Color color) => Set(property, color);

    public Vector4 GetVector(string property) => ValueOf(property);

    public void SetVector(string property, Vector4 vector) => Set(property, vector);

    public float GetNumber(string property) => ValueOf(property).X;

    public void SetNumber(string property, float number) => Set(property, new Vector4(number, 0, 0, 0));

    public Texture? GetTexture(string property) => Shader.Find(property) is >= 0 and var at ? _values[at].Texture : null;

    public void SetTexture(string property, Texture? texture)
    {
        if (Shader.Find(property) is >= 0 and var at)
            _values[at].Texture = texture;
    }

    /// <summary>How far the picture is moved, in widths and heights of its texture; only one that repeats goes on behind its edge.</summary>
    public Vector2 GetOffset(string texture)
    {
        var place = ValueOf(texture);
        return new Vector2(place.Z, place.W);
    }

    public void SetOffset(string texture, Vector2 offset)
    {
        var place = ValueOf(texture);
        Set(texture, new Vector4(place.X, place.Y, offset.X, offset.Y));
    }

    /// <summary>How many times the picture fits in.</summary>
    public Vector2 GetScale(string texture)
    {
        var place = ValueOf(texture);
        return new Vector2(place.X, place.Y);
    }

    public void SetScale(string texture, Vector2 scale)
    {
        var place = ValueOf(texture);
        Set(texture, new Vector4(scale.X, scale.Y, place.Z, place.W));
    }

    /// <summary>By the property's place in the shader's list.</summary>
    internal ref readonly (Vector4 Value, Texture? Texture) this[int property] => ref _values[property];

    private Vector4 ValueOf(string property) => Shader.Find(property) is >= 0 and var at ? _values[at].Value : default;

    private void Set(string property, Vector4 value)
    {
        if (Shader.Find(property) is >= 0 and var at)
            _values[at].Value = value;
    }
}
