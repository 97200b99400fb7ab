/*
 * Adds nothing to its base, so only its type distinguishes it.
 */
namespace Playhouse.Books;

public sealed class MaskComponent : BaseComponent
{
}
