namespace Playhouse.Services;

/// <summary>What an event tells, in texts, numbers and bools: <c>new() { ["game", DoruzColumns.param_str_0] = "CarsGame" }</c>.</summary>
public sealed class EventProperties : Dictionary<PropertyKey, object>
{
    public object this[string name, DoruzColumns column]
    {
        get => this[new PropertyKey(name, column)];
        set => this[new PropertyKey(name, column)] = value;
    }
}
