using Playhouse;
using Playhouse.Core;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;
using StandIn;

namespace Director;

/// <summary>Sets the app up as a publisher would who has a server, and lets some games be downloaded from there.</summary>
public sealed class PublisherSetup : IDisposable
{
    private readonly LinkedPacks _shipped;

    /// <param name="leftOut">Islands whose packs don't come with the app, but for those that the others need too.</param>
    public PublisherSetup(params GamesType[] leftOut)
    {
        if (leftOut is [])
            leftOut = [GamesType.CarsGame, GamesType.Cooking, GamesType.MagicSchool, GamesType.DressingGame];
        string[] missing = [.. PacksOf(leftOut.Contains).Except(PacksOf(island => !leftOut.Contains(island)))];
        _shipped = new LinkedPacks(pack => !missing.Contains(pack));
        Server = new PublisherServer(new HostOptions().Packs);
    }

    public PublisherServer Server { get; }

    /// <summary>What the publisher sets beside what leads to the server.</summary>
    public Dictionary<string, string> OtherSettings { get; } = [];

    public HostOptions Connect(HostOptions options) =>
        options with { Packs = _shipped.Folder, PackSource = ContentLinkReplacer.UnknownPlace, TrustedRoot = Server.Root };

    /// <summary>Connects one run of the app with the server. To be called before the app begins.</summary>
    public void WriteSettings()
    {
        foreach (var (name, value) in Server.Settings.Concat(OtherSettings))
            AppSettings.Set(name, value);
    }

    public void Dispose()
    {
        Server.Dispose();
        _shipped.Dispose();
    }

    private static IEnumerable<string> PacksOf(Func<GamesType, bool> islands) =>
        from game in App.Games
        from island in game.Islands
        where islands(island.Type)
        from pack in island.Packs ?? game.Packs
        select pack;
}
