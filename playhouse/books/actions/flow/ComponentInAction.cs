namespace Playhouse.Books;

/// <summary>Where a <see cref="ComponentAction"/> begins.</summary>
public sealed class ComponentInAction : BaseAction
{
}
