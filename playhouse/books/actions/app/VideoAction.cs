namespace Playhouse.Books;

/// <summary>Stands where a book would play a film. It only passes on its start.</summary>
public sealed class VideoAction : BaseAction
{
}
