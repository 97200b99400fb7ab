namespace Stage;

/// <summary>
/// A parameter, state or shader property by its name. Names convert by themselves; what is asked for every frame may keep a
/// <c>static readonly NameId</c>.
/// </summary>
public readonly struct NameId : IEquatable<NameId>
{
    private readonly string? _name;

    private NameId(int value, string? name)
    {
        Value = value;
        _name = name;
    }

    public int Value { get; }

    public static int Of(string name)
    {
        var hash = 2166136261;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public static implicit operator NameId(string name) => new(Of(name), name);

    public static bool operator ==(NameId a, NameId b) => a.Value == b.Value;
    public static bool operator !=(NameId a, NameId b) => a.Value != b.Value;

    public bool Equals(NameId other) => this == other;
    public override bool Equals(object? obj) => obj is NameId other && this == other;
    public override int GetHashCode() => Value;
    public override string ToString() => _name ?? $"#{Value}";
}
