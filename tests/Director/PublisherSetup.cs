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
    private readonly string _packs = Directory.CreateTempSubdirectory("shipped-").FullName;

    /// <param name="leftOut">Islands whose packs don't come with the app, but for those that the others need too.</param>
    public PublisherSetup(params GamesType[] leftOut)
    {
        if (leftOut is [])
            leftOut = [GamesType.CarsGame, GamesType.Cooking, GamesType.MagicSchool, GamesType.DressingGame];
        var all = new HostOptions().Packs;
        Server = new PublisherServer(all);
        var missing = PacksOf(leftOut.Contains).Except(PacksOf(island => !leftOut.Contains(island)));
        string[] names = [.. missing.Select(pack => pack + PackFormat.Extension)];
        foreach (var file in Directory.GetFiles(all).Where(file => !names.Contains(Path.GetFileName(file))))
            File.CreateSymbolicLink(Path.Combine(_packs, Path.GetFileName(file)), file);
    }

    public PublisherServer Server { get; }

    public HostOptions Connect(HostOptions options) =>
        options with { Packs = _packs, PackSource = ContentLinkReplacer.UnknownPlace, TrustedRoot = Server.Root };

    /// <summary>For each run, before the app begins.</summary>
    public void WriteSettings()
    {
        foreach (var (name, value) in Server.Settings)
            AppSettings.Set(name, value);
    }

    public void Dispose()
    {
        Server.Dispose();
        Directory.Delete(_packs, recursive: true);
    }

    private static IEnumerable<string> PacksOf(Func<GamesType, bool> islands) =>
        from game in App.Games
        from island in game.Islands
        where islands(island.Type)
        from pack in island.Packs ?? game.Packs
        select pack;
}
