using System.Diagnostics;
using Playhouse.Games.ColoringByTask;
using Stage;

namespace Bench.Limits;

/// <summary>
/// Every picture that is colored by task, from its template to the first frame in which its zones can be touched. The slowest counts.
/// </summary>
internal sealed class BuiltPicture : ILimit
{
    /// <summary>The first time takes longer than ever after.</summary>
    private const int Times = 3;

    public string Name => "building the largest picture to color by task";
    public double Max => 15;
    public string Unit => "ms";

    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Scenes.Register<Room>(nameof(Room));
        var load = Scenes.Load(nameof(Room));
        while (!load.Done)
            host.Frame();
        return PictureTemplate.All.Max(picture =>
            Enumerable.Range(0, Times).Min(_ => Build(host, new Template(picture.Key, picture.Make), picture.ArtFolders)));
    }

    private static double Build(Host host, Template template, IReadOnlyList<string> folders)
    {
        var art = Content.Load(folders);
        while (!art.Done)
            host.Frame();
        var start = Stopwatch.GetTimestamp();
        var picture = template.Make(Scenes.Active.Root);
        host.Frame();
        ColliderQuery.Topmost(Vector2.Zero);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        picture.Destroy();
        host.Frame();
        art.Release();
        return time;
    }

    private sealed class Room : SceneDefinition
    {
        protected internal override string Pack => "coloring_by_task";

        protected internal override IReadOnlyList<string> ArtFolders => ["shared/particles"];

        protected internal override void Build(SceneObject root) => root.Add("Camera", new Camera());
    }
}
