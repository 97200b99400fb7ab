namespace Stage;

/// <summary>Lets a class get its hooks before (negative) or after (positive) the others, whose number is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HookOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
