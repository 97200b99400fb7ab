namespace Stage;

public enum ParameterKind
{
    Bool,
    Int,
    Float,

    /// <summary>Stays set until a transition uses it.</summary>
    Trigger,
}
