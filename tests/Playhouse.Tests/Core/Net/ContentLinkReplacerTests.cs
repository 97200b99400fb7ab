/*
 * Checks how a placeholder in a pack's location is exchanged for the address that a server names.
 * A replacer is built for the placeholder, may be given an address, and is then asked either
 * through the static ContentPacks.Redirect or directly.
 */
namespace Playhouse.Tests.Core;

public sealed class ContentLinkReplacerTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { PackSource = "{maker}" });

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("https://packs.example.org/7", "{maker}/cars.pack", "https://packs.example.org/7/cars.pack")]
    [InlineData("https://packs.example.org/7", "{maker}/{maker}", "https://packs.example.org/7/https://packs.example.org/7")]
    [InlineData("https://packs.example.org/7", "https://other.example.org/{maker}", "https://other.example.org/{maker}")]
    [InlineData("http://packs.example.org/7", "{maker}/cars.pack", "{maker}/cars.pack")]
    [InlineData("file:///etc", "{maker}/cars.pack", "{maker}/cars.pack")]
    [InlineData(null, "{maker}/cars.pack", "{maker}/cars.pack")]
    public void Packs_come_from_where_the_server_says_if_that_is_safe(string? url, string location, string address)
    {
        var replacer = new ContentLinkReplacer("{maker}");
        if (url != null)
            replacer.SetUrlToContent(url);
        // A location must begin with the placeholder to be changed, but then later occurrences
        // change too. A refused address, or none, leaves the location as it was.
        Assert.Equal(address, ContentPacks.Redirect!(location));
    }

    [Fact]
    public void Packs_may_lie_in_a_folder_of_the_game()
    {
        var place = "file://" + Path.Combine(Folders.Data, "packs");
        var replacer = new ContentLinkReplacer("{maker}");
        replacer.SetUrlToContent(place);
        Assert.Equal(place + "/cars.pack", replacer.ReplaceInternalId("{maker}/cars.pack"));
    }
}
