namespace Stage;

/// <summary>How a <see cref="Condition"/> compares its parameter.</summary>
public enum Comparison
{
    Is,
    IsNot,
    Greater,
    Less,
    Equal,
    Unequal,
}
