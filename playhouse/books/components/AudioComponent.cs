namespace Playhouse.Books;

public sealed class AudioComponent : BaseComponent
{
}
