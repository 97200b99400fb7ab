namespace Playhouse.Services;

/// <summary>A test of two or more variants of something, of which each device gets one.</summary>
public sealed class AbTestProperty
{
    public required string AbTestName { get; init; }

    /// <summary>Whether devices may take it at all.</summary>
    public bool UseAbtest { get; init; } = true;

    /// <summary>A device whose variant is no longer offered gets another one.</summary>
    public bool IsMutable { get; init; }

    /// <summary>As the service calls them, without their platform. Each begins with the test's name.</summary>
    public string[] AbTestVariants { get; init; } = [];

    public DependentProperty DependentProperty { get; init; }
}
