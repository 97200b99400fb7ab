/*
 * Checks that HashDataCollector merges the tables of its linked providers in the order of linking,
 * null values included.
 */
namespace Playhouse.Tests.Core;

public sealed class HashDataCollectorTests
{
    [Fact]
    public void Each_request_gathers_what_all_providers_have_to_say_now()
    {
        var (collector, session) = (new HashDataCollector(), 0);
        collector.LinkData(() => new Table { ["session"] = ++session, ["country"] = null });
        collector.LinkData(() => new Table { ["groups"] = "a" });
        collector.GetData();
        // The session is 2 because GetData runs the providers anew on each call.
        Assert.Equal([new("session", 2), new("country", null), new("groups", "a")], collector.GetData());

        collector.LinkData(() => new Table { ["country"] = "Jersey" });
        // Two providers may not deliver the same key.
        Assert.Throws<ArgumentException>(collector.GetData);
    }
}
