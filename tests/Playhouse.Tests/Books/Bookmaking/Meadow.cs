extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>A page that a test directs.</summary>
internal class Meadow(Action<Page> direct) : Page
{
    protected override void Direct() => direct(this);
}
