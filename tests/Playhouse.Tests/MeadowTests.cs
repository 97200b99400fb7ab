using Director;
using Director.Trials;
using Playhouse.Gameplay;

namespace Playhouse.Tests;

// Only one window at a time.
[CollectionDefinition(nameof(MeadowTests), DisableParallelization = true)]
[Collection(nameof(MeadowTests))]
public sealed class MeadowTests : IDisposable
{
    private readonly Show _show = new("MeadowTrial");

    public void Dispose() => _show.Dispose();

    [Fact]
    public void The_raccoon_waves_and_falls_back_to_the_grass()
    {
        var raccoon = Scenes.Find("Raccoon")!;
        var ground = raccoon.Transform.Position;

        _show.Tap("Raccoon");
        Assert.True(raccoon.Get<Animator>()!.IsIn("wave"));

        _show.Press("Raccoon");
        _show.Move((500, 900));
        _show.Play(0.5f);
        Assert.True(raccoon.Transform.Position.Y > 1);

        _show.Release();
        _show.Play(3);
        Assert.Equal(ground.Y, raccoon.Transform.Position.Y);
        Assert.True(raccoon.Transform.Position.X < -3);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void A_second_finger_does_not_take_the_raccoon_from_the_first()
    {
        var raccoon = Scenes.Find("Raccoon")!.Transform;
        _show.Press("Raccoon");
        _show.Move((500, 900));
        _show.Play(0.5f);
        var held = raccoon.Position;

        _show.Press("Raccoon", finger: 1);
        _show.Move((1500, 500), finger: 1);
        _show.Play(0.5f);
        Assert.Equal(held.X, raccoon.Position.X, 0.1f);
        _show.Release(finger: 1);
        _show.Play(0.5f);
        Assert.Equal(held.Y, raccoon.Position.Y, 0.1f);
    }

    [Fact]
    public void The_eyes_follow_the_pointer()
    {
        var pupil = Scenes.Find("Raccoon")!.Get<Figure>()!.Part("pupil-left").Transform;
        _show.Move((0, 540));
        _show.Play(1);
        var left = pupil.LocalPosition.X;
        _show.Move((1900, 540));
        _show.Play(1);
        Assert.True(pupil.LocalPosition.X > left + 0.1f);
    }

    [Fact]
    public void Everything_that_lives_here_has_room_for_a_finger_and_answers_its_tap()
    {
        // These two stand now here, now there.
        Scenes.Find("Raccoon")!.Active = Scenes.Find("butterfly")!.Active = false;
        foreach (var thing in Scenes.FindAll<TouchReaction>())
        {
            var room = RoomFor(thing.SceneObject);
            Assert.True(room.Count >= 12, $"{thing} is too small or hidden: {room.Count}");
            _show.Tap(room[room.Count / 2]);
            Assert.True(thing.Get<ClipPlayer>()!.IsPlaying, $"{thing} didn't answer");
        }
    }

    [Fact]
    public void A_shaken_tree_drops_an_apple_and_grows_a_new_one()
    {
        Apple[] apples = [.. Scenes.FindAll<Apple>()];
        var low = apples.Min(a => a.Transform.Position.Y);
        _show.Tap("crown");
        _show.Play(2);
        var fallen = Assert.Single(apples, a => a.Transform.Position.Y < low - 2);
        _show.Play(7);
        Assert.True(fallen.Transform.Position.Y >= low - 0.5f);
        Assert.Equal(Vector3.One, fallen.Transform.Scale);
    }

    /// <summary>The places, 20 pixels apart, where a finger meets this thing and nothing before it.</summary>
    private static List<Place> RoomFor(SceneObject thing)
    {
        var (places, hits) = (new List<Place>(), new List<PointerHit>());
        var bounds = thing.Get<Collider>()!.WorldBounds;
        var (from, to) = (Camera.Main!.ToScreen(bounds.Min) - (50, 50), Camera.Main.ToScreen(bounds.Max) + (50, 50));
        for (var x = from.X; x < to.X; x += 20)
            for (var y = from.Y; y < to.Y; y += 20)
            {
                Pointers.FindAll((x, y), hits);
                if (hits.Count > 0 && hits[0].Object == thing)
                    places.Add((x, y));
            }
        return places;
    }
}
