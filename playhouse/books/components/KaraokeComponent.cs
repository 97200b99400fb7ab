namespace Playhouse.Books;

public sealed class KaraokeComponent : BaseComponent
{
}
