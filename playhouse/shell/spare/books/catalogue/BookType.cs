/*
 * Kinds of books; Category picks one from its data, with Undefined for unknown text.
 */
namespace Playhouse.Shell;

public enum BookType
{
    Book3D,
    Book2D,
    InteractiveCartoon,
    AllBooks,
    AudioBook,
    Undefined,
}
