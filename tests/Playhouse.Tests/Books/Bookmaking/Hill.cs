extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>Another page that a test directs.</summary>
internal sealed class Hill(Action<Page> direct) : Meadow(direct);
