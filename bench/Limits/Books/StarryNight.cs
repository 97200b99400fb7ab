/*
 * Times a page with one large swarm of particles and ten copies of a small one. Write lays out
 * both swarms, the actions that start them and the action that makes copies. Measure calls that
 * last action directly instead of drawing with a pointer, lets the copies fill with sparks and
 * then moves them before each timed frame.
 */
using System.Diagnostics;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Tests.Books;
using Stage;

namespace Bench.Limits;

/// <summary>A night page with thick snow, on which a finger has drawn as many stars as there can be, each with a trail of sparks.</summary>
internal sealed class StarryNight : ILimit
{
    private const int Flakes = 300;
    private const int Stars = 10;
    private const int Sparks = 40;
    private const int Frames = 600;

    /// <summary>
    /// These ids link the tables: an action names its node by the id in "object", and Measure finds
    /// the maker by its own.
    /// </summary>
    private const int SnowId = 10;
    private const int StarId = 11;
    private const int MakerId = 20;

    public string Name => $"a night with {Flakes} flakes and {Stars} drawn stars of {Sparks} sparks";
    public double Max => 1.5;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var page = new PlayedPage(Write());
        var maker = page.Player.project.Find<InstantiateAction>(MakerId)!;
        // The stars stand in a row at height 5, from x = -20 to x = 16 in steps of 4.
        for (var i = 0; i < Stars; i++)
            maker.Instantiate((i * 4 - 20, 5));
        // Sparks live for one second, so three seconds are enough for the stars to reach their
        // steady number. The snow is set to prewarm, as its flakes live for ten.
        page.Play(3);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            // The small steps add up to a swing of about 0.4 units that repeats every 63 frames or
            // so. The stars thus move all the time but stay near their places.
            foreach (var star in maker.objects)
                star.SetPosition(star.node.Transform.Position + (0, 0.02f * MathF.Sin(i * 0.1f)));
            page.Frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private static PlayedBookFolder Write()
    {
        var folder = new PlayedBookFolder();
        folder.Write(new Table
        {
            ["type"] = "scene2d",
            ["nodes"] = new List<object?>
            {
                Swarm(SnowId, Flakes, seconds: 10, new Table { ["prewarm"] = true, ["drift"] = Vector3.One, ["velocity"] = Vector3.Down }),
                Swarm(StarId, Sparks, seconds: 1, new Table { ["impulse"] = 3f, ["life_rotation"] = new Vector2(-90, 90) }),
                LivelyPage.Camera(),
            },
            ["actions"] = new List<object?> { Pour(SnowId), Pour(StarId), Maker() },
        });
        return folder;
    }

    private static Table Swarm(int id, int count, float seconds, Table settings)
    {
        // Written into the caller's own table, over any value already there. The rate is the count
        // divided by the life, so as many are born as die: 300 flakes over 10 seconds make 30 a
        // second, 40 sparks over one second make 40.
        settings["count"] = count;
        settings["rate"] = count / seconds;
        settings["life_time"] = new Vector2(seconds, seconds);
        settings["life_opacity"] = new Vector2(0.1f, 0.3f);
        return new Table { ["id"] = id, ["components"] = new Table { ["particles"] = settings } };
    }

    private static Table Pour(int id) => new() { ["type"] = "Particle", ["autostart"] = true, ["object"] = id };

    private static Table Maker() => new() { ["id"] = MakerId, ["type"] = "Instantiate", ["autostart"] = true, ["object"] = StarId };
}
