namespace Playhouse.Core;

/// <summary>Tells the reader that a field or property gets its value from the container.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute : Attribute;

/// <summary>Tells the reader that a field or property gets its value from the container as soon as somebody binds it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class LazyInjectAttribute : Attribute;

/// <summary>Tells the reader, and <see cref="DependencesBuilder.CheckCircularDependency"/>, for which type a field is bound.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BinderAttribute(Type abstraction) : Attribute
{
    public Type Abstraction { get; } = abstraction;
}

/// <summary>Tells the reader for which type a field is bound dynamically.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class DynamicBinderAttribute(Type abstraction) : Attribute
{
    public Type Abstraction { get; set; } = abstraction;
}
