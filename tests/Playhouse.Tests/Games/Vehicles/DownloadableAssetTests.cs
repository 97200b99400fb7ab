/*
 * Follows a pack that cannot be downloaded, from the request to the news that it failed.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class DownloadableAssetTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_pack_is_listed_while_it_is_on_its_way_and_its_end_is_told()
    {
        var manager = _host.Root.Add("Packs").Add(new AssetManager());
        var pack = manager.TryGetAsset("sleds");
        Assert.Same(pack, manager.TryGetAsset("sleds"));

        bool? isThere = null;
        manager.AssetIsDownloaded("sleds", value => isThere = value);
        pack.Download();
        // The second call while the first is under way must not start another download; the single
        // failure entry below would otherwise appear twice.
        pack.Download();
        _host.Play(0.5f);

        // Null would mean that the callback has not run, so false proves that it was told of the
        // failure.
        Assert.False(isThere);
        Assert.Empty(manager.allLoadingAssets);
        Assert.Single(_host.Entries, entry => entry.Text == "*** Download sleds operation status is Failed");
        Assert.Single(_host.Entries, entry => entry.Text == "*** sleds is downloaded False");
    }
}
