extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>A page of a book that lies on a table, on which figures stand up.</summary>
internal sealed class PopUp(Action<Page> direct) : Meadow(direct)
{
    protected internal override PageKind Kind => PageKind.Page3D;
}
