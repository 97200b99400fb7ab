using System.Net;
using Director;
using Playhouse.Core;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;
using Stage.Tests;

namespace Bench.Fixtures;

/// <summary>The menu of a copy that some games were left out of.</summary>
internal sealed class DownloadingMenu : TimedMenu
{
    /// <summary>Sent in each millisecond, at most: a good line.</summary>
    private const int BytesPerMillisecond = 1 << 15;

    private static readonly string[] _leftOut = ["boats", "garage", "shapes"];

    private readonly LinkedPacks _packs = new(static pack => !_leftOut.Contains(pack));
    private readonly SmallServer _server = new(Answer);

    public DownloadingMenu()
    {
        Begin(new HostOptions { Packs = _packs.Folder, PackSource = _server.Address },
            () => AppSettings.Set("connectivity-check", _server.Address));
        KelvoServerPrefs.ContentAssetsStoragePath = _server.Address;
    }

    /// <summary>Taps both islands, and plays until their games are there.</summary>
    public override void Download()
    {
        foreach (var game in (GamesType[])[GamesType.ZazazAdiv, GamesType.ShapeGame])
        {
            TurnWheelTo(game);
            Tap($"{game}");
        }
        PlayUntil(() => ContentPacks.AreHere("boats") && ContentPacks.AreHere("shapes"), seconds: 60);
        Play(0.5f);
    }

    public override void Dispose()
    {
        base.Dispose();
        _server.Dispose();
        _packs.Dispose();
    }

    /// <summary>Sends packs, and tells that the internet is there.</summary>
    private static void Answer(HttpListenerContext context)
    {
        var name = Path.GetFileName(context.Request.Url!.AbsolutePath);
        if (name == "generate_204")
        {
            context.Response.StatusCode = (int)HttpStatusCode.NoContent;
            return;
        }
        var pack = File.ReadAllBytes(Path.Combine(new HostOptions().Packs, name));
        context.Response.ContentLength64 = pack.Length;
        foreach (var portion in pack.Chunk(BytesPerMillisecond))
        {
            context.Response.OutputStream.Write(portion);
            Thread.Sleep(1);
        }
    }
}
