namespace Stage;

/// <summary>
/// A shader with values for its properties. What several renderers share changes on all of them.
/// A property that the shader doesn't have can be set without effect, and reads as 0 or none.
/// </summary>
public sealed class Material : Asset
{
    /// <summary>The queue of materials that state no other.</summary>
    internal const int DefaultQueue = 2000;

    private readonly bool _isGlobal;
    private Shader _shader;
    private MaterialValue[] _values;

    public Material(Shader shader)
    {
        _shader = shader;
        _values = DefaultsOf(shader);
    }

    /// <summary>A copy with all of its values.</summary>
    public Material(Material source) : this(source.Shader)
    {
        Name = source.Name;
        Queue = source.Queue;
        WritesDepth = source.WritesDepth;
        CopyValues(source);
    }

    /// <summary>For <see cref="Shaders.Global"/>: it has each property from when that is first set, or a material first has it.</summary>
    internal Material() : this(new Shader("Global", "")) => _isGlobal = true;

    /// <summary>Another shader keeps the values of all properties that both have.</summary>
    public Shader Shader
    {
        get => _shader;
        set
        {
            var (old, values) = (_shader, _values);
            _shader = value;
            _values = DefaultsOf(value);
            Take(old, values);
        }
    }

    /// <summary>
    /// From 0 to 65535. Of renderers with the same layer and <see cref="Renderer.Order"/>, higher numbers are drawn over lower
    /// ones, whatever their depth.
    /// </summary>
    public int Queue { get; set => field = Math.Clamp(value, 0, ushort.MaxValue); } = DefaultQueue;

    /// <summary>Hides what lies behind it, wherever it shows at all, from cameras with <see cref="Camera.HasDepth"/>.</summary>
    public bool WritesDepth { get; set; }

    internal ReadOnlySpan<MaterialValue> Values => _values;

    /// <summary>Takes over the values of all properties that both shaders have.</summary>
    public void CopyValues(Material source) => Take(source.Shader, source._values);

    public Color GetColor(NameId property) => ValueOf(property).Vector;

    public void SetColor(NameId property, Color color) => Set(property, color);

    /// <summary>Sets the first of up to 16 colors; those behind them become clear.</summary>
    public void SetColors(NameId property, ReadOnlySpan<Color> colors)
    {
        var at = PlaceFor(property, ShaderPropertyKind.Colors);
        if (at < 0 || _values[at].Colors is not { } all)
            return;
        if (colors.Length > all.Length)
            throw new ArgumentException($"{property} of {Shader} takes {all.Length} colors, not {colors.Length}");
        colors.CopyTo(all);
        all.AsSpan(colors.Length).Clear();
    }

    public Vector4 GetVector(NameId property) => ValueOf(property).Vector;

    public void SetVector(NameId property, Vector4 vector) => Set(property, vector);

    public float GetNumber(NameId property) => ValueOf(property).Vector.X;

    public void SetNumber(NameId property, float number) => Set(property, (number, 0, 0, 0));

    public bool GetSwitch(NameId property) => ValueOf(property).Vector.X != 0;

    public void SetSwitch(NameId property, bool isOn) => SetNumber(property, isOn ? 1 : 0);

    public Texture? GetTexture(NameId property) => ValueOf(property).Texture;

    public void SetTexture(NameId property, Texture? texture)
    {
        if (PlaceFor(property, ShaderPropertyKind.Texture) is >= 0 and var at)
            _values[at].Texture = texture;
    }

    /// <summary>Takes the part of a texture that a sprite shows.</summary>
    public void SetSprite(NameId texture, Sprite sprite)
    {
        var (whole, part) = (sprite.Texture, sprite.Source);
        SetTexture(texture, whole);
        SetScale(texture, (part.Width / whole.Width, part.Height / whole.Height));
        SetOffset(texture, (part.X / whole.Width, part.Y / whole.Height));
    }

    /// <summary>
    /// How far the picture is moved, in widths and heights of its texture; only one that repeats goes on behind its edge.
    /// </summary>
    public Vector2 GetOffset(NameId texture)
    {
        var place = GetVector(texture);
        return new Vector2(place.Z, place.W);
    }

    public void SetOffset(NameId texture, Vector2 offset)
    {
        var place = GetVector(texture);
        Set(texture, (place.X, place.Y, offset.X, offset.Y));
    }

    /// <summary>How many widths and heights of its texture the picture shows.</summary>
    public Vector2 GetScale(NameId texture)
    {
        var place = GetVector(texture);
        return new Vector2(place.X, place.Y);
    }

    public void SetScale(NameId texture, Vector2 scale)
    {
        var place = GetVector(texture);
        Set(texture, (scale.X, scale.Y, place.Z, place.W));
    }

    /// <summary>What is drawn with, by the property's place in the shader's list.</summary>
    internal ref readonly MaterialValue this[int property]
    {
        get
        {
            ref readonly var own = ref _values[property];
            if (!own.IsGlobal)
                return ref own;
            var global = Shaders.Global;
            return ref global._values[global.Shader.Find(Shader.Properties[property].Id)];
        }
    }

    private static MaterialValue[] DefaultsOf(Shader shader)
    {
        foreach (var property in shader.Properties)
            if (property.IsGlobal)
                Shaders.Global.Declare(property);
        return [.. shader.Properties.Select(static p => new MaterialValue(p))];
    }

    /// <summary>What was set earlier stays.</summary>
    private void Declare(ShaderProperty property)
    {
        if (Shader.Find(property.Id) is >= 0 and var at)
            _values[at].Colors ??= new MaterialValue(property).Colors;
        else
            Shader = new Shader(Shader.Name, "", [.. Shader.Properties, property with { IsGlobal = false }]);
    }

    private void Take(Shader shader, MaterialValue[] values)
    {
        for (var i = 0; i < _values.Length; i++)
        {
            var property = Shader.Properties[i];
            if (shader.Find(property.Id) is >= 0 and var at && shader.Properties[at].Kind == property.Kind)
                _values[i].Take(values[at]);
        }
    }

    private MaterialValue ValueOf(NameId property) => Shader.Find(property) is >= 0 and var at ? _values[at] : default;

    private void Set(NameId property, Vector4 value)
    {
        if (PlaceFor(property, ShaderPropertyKind.Vector) is >= 0 and var at)
            _values[at].Vector = value;
    }

    /// <summary>-1 when a value goes nowhere.</summary>
    private int PlaceFor(NameId property, ShaderPropertyKind kind)
    {
        if (_isGlobal && Shader.Find(property) < 0)
            Declare(new ShaderProperty(property.ToString(), kind));
        return Shader.Find(property);
    }
}
