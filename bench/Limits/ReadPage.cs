/*
 * Mean time of a host frame while a page written by LivelyPage is open. Shared art and sounds are
 * loaded first, then the player loads the page, the pointer is put on it, and two seconds pass
 * before the clock starts.
 */
using System.Diagnostics;
using Playhouse;
using Playhouse.Books;
using Stage;

namespace Bench.Limits;

/// <summary>A full page of a picture book, with a mouse that rests on it.</summary>
internal sealed class ReadPage : ILimit
{
    private const float WarmUp = 2;
    private const int Frames = 600;

    public string Name => $"a page with {LivelyPage.Meshes} meshes, {LivelyPage.Moving} of them moving, read aloud";
    public double Max => 1;
    public string Unit => "ms a frame";

    public double Measure()
    {
        // Declared before the host, so it is disposed after it.
        using var folder = LivelyPage.Write();
        using var host = new Host(new HostOptions { Seed = 1 });
        Layers.Define();
        var (art, sounds) = (Content.Load("shared/interface"), Content.LoadPacks("shared"));
        while (!art.Done || !sounds.Done)
            host.Frame();
        var player = Scenes.Active.Root.AddPlayer();
        var isShown = false;
        // Success sets the flag that ends the loop below; an error throws instead of leaving the
        // flag unset.
        player.Load("page", folder.Path, () => isShown = true,
            error => throw new InvalidOperationException($"The page doesn't open: {error}"));
        while (!isShown)
            host.Frame();
        host.Pointers.Enqueue(new PointerInput(PointerInputKind.Move, 0, (960, 540)));
        host.Play(WarmUp);

        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
