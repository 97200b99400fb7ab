namespace Stage;

/// <summary>Keeps a settable property of a stage component out of copies, because it follows from others or is only momentary.</summary>
[AttributeUsage(AttributeTargets.Property)]
internal sealed class NotCopiedAttribute : Attribute;
