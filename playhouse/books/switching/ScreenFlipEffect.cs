namespace Playhouse.Books;

public sealed class ScreenFlipEffect : BaseEffect
{
}
