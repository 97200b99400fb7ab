namespace Stage;

/// <summary>A value that game code sets on an animator and that its transitions ask for.</summary>
public sealed class Parameter : ICopiedByReference
{
    private Parameter(string name, ParameterKind kind, double start)
    {
        Name = name;
        Kind = kind;
        Default = start;
        Id = name;
    }

    public string Name { get; }

    public NameId Id { get; }

    public ParameterKind Kind { get; }

    /// <summary>1 for a bool or trigger that starts set.</summary>
    public double Default { get; }

    public static Parameter Bool(string name, bool start = false) => new(name, ParameterKind.Bool, start ? 1 : 0);

    public static Parameter Int(string name, int start = 0) => new(name, ParameterKind.Int, start);

    public static Parameter Float(string name, float start = 0) => new(name, ParameterKind.Float, start);

    public static Parameter Trigger(string name) => new(name, ParameterKind.Trigger, 0);
}
