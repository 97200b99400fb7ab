extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>Two printed pages of a book that lies on a table.</summary>
internal sealed class Spread(Action<Page> direct) : Meadow(direct)
{
    protected internal override PageKind Kind => PageKind.ReadPage;
}
