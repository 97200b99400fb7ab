namespace Stage;

/// <summary>Keeps a settable property of a stage component out of copies: it follows from the others, or belongs to the moment.</summary>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class NotCopiedAttribute : Attribute;
