using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What slides out, grows, hatches, changes and flies on the islands.</summary>
public sealed class IslandToysTests
{
    private const float Shore = 7;

    [Theory]
    [InlineData("norway")]
    [InlineData("wizard")]
    public void A_slider_brings_the_next_thing_when_one_is_taken(string island)
    {
        using var rig = new IslandRig(island);
        var slider = Scenes.Find<ObjectOnSlider>()!;
        var before = rig.Things;
        for (var taken = 1; taken <= 3; taken++)
        {
            var thing = slider.SceneObject.GetBelow<ObjectDrag>()!;
            Assert.Equal(slider.destinationPoint!.LocalPosition.X, thing.Transform.LocalPosition.X, 0.01f);
            Carry(rig, thing, rig.At(-1, 3.5f));
            rig.Play(2);
            Assert.Equal(before + taken, rig.Things);
            Assert.NotEqual(slider.Transform, thing.Transform.Parent);
        }
    }

    [Theory]
    [InlineData("dino", 1.5f)]
    [InlineData("dino", 0.3f)]
    [InlineData("wizard", 1.5f)]
    [InlineData("wizard", 0.6f)]
    public void Something_new_grows_whenever_a_thing_is_taken_even_before_it_is_ripe(string island, float pause)
    {
        using var rig = new IslandRig(island);
        var place = Scenes.Find<GenerationObjects>()!.pullingParent;
        var before = rig.Things;
        for (var taken = 1; taken <= 3; taken++)
        {
            var thing = Assert.Single(place.Children).Get<ObjectDrag>()!;
            Carry(rig, thing, rig.At(-0.3f + taken * 0.4f, 5));
            rig.Play(pause);
            Assert.Equal(before + taken, rig.Things);
            Assert.Single(place.Children);
        }
        rig.Play(1);
        Assert.All(rig.Loose, static thing => Assert.Equal(1, thing.Transform.Scale.X, 0.01f));
    }

    [Fact]
    public void However_many_things_are_taken_there_is_room_left_on_the_island()
    {
        using var rig = new IslandRig("wizard");
        var place = Scenes.Find<GenerationObjects>()!.pullingParent;
        for (var taken = 1; taken <= 16; taken++)
        {
            Carry(rig, place.Children[0], rig.At(-5 + taken % 4, 5));
            rig.Play(0.6f);
        }
        rig.Play(2.5f);
        Assert.InRange(rig.Loose.Length, 8, 12);
    }

    [Fact]
    public void The_nest_takes_eggs_alone_and_is_free_again_when_the_hatchling_leaves()
    {
        using var rig = new IslandRig("dino");
        var place = Scenes.FindAll<DropToIsland>().First(place => place._dropFilter == DinosaurEggs.Name);
        var nest = IslandRig.At(place);
        var fruit = Scenes.Find<GenerationObjects>()!.pullingParent.Children[0].Get<ObjectDrag>()!;
        Carry(rig, fruit, nest);
        rig.Play(0.5f);
        Assert.Null(place.Dropped);
        Carry(rig, fruit, rig.At(4, 4));

        foreach (var egg in rig.Loose.Where(thing => thing.SceneObject.Name.StartsWith(DinosaurEggs.Name)))
        {
            Carry(rig, egg, nest);
            rig.Play(0.5f);
            Assert.Equal(egg, place.Dropped);
            rig.Play(1.5f);
            var hatchling = place.Dropped!;
            Assert.StartsWith("hatchling", hatchling.SceneObject.Name);
            Assert.Equal(egg.SceneObject.Name[^7..], hatchling.SceneObject.Name[^7..]);
            // Put back there, it doesn't hatch again.
            Carry(rig, hatchling, nest);
            rig.Play(1.5f);
            Assert.Contains(hatchling, rig.Loose);
            Carry(rig, hatchling, rig.At(3, 5));
            rig.Play(1);
            Assert.Null(place.Dropped);
            Assert.Contains(hatchling, rig.Loose);
        }
    }

    [Fact]
    public void On_the_cushion_a_thing_becomes_another_one_each_time_it_is_put_there()
    {
        using var rig = new IslandRig("wizard");
        var place = Scenes.Find<DropToIsland>()!;
        var thing = Scenes.Find<ObjectOnSlider>()!.SceneObject.GetBelow<ObjectDrag>()!;
        for (var i = 0; i < 4; i++)
        {
            // It is let go on the way, and flies on.
            Carry(rig, thing, IslandRig.At(place));
            rig.Play(2);
            var next = place.Dropped!;
            Assert.NotEqual(thing.SceneObject.Name, next.SceneObject.Name);
            Assert.Equal(0.8f, next.Transform.Scale.X, 0.01f);
            thing = next;
        }

        // Taken away before the magic works, it stays what it is.
        Carry(rig, thing, rig.At(1, 5));
        rig.Play(0.2f);
        Assert.Null(place.Dropped);
    }

    [Fact]
    public void What_is_taken_up_again_as_soon_as_it_was_put_down_stays_in_the_hand()
    {
        using var rig = new IslandRig("seaport");
        var throne = Scenes.Find<DropToIsland>()!;
        var king = throne.Dropped!;
        Carry(rig, king, IslandRig.At(throne) + (-95, 60));
        Assert.Equal(king, throne.Dropped);

        var finger = IslandRig.At(king);
        rig.Press(finger);
        rig.Play(0.1f);
        Assert.InRange(Vector2.Distance(finger, IslandRig.At(king)), 0, 30);
    }

    [Theory]
    [InlineData("norway", "snow-cannon")]
    [InlineData("dino", "big-egg")]
    public void However_fast_it_is_tapped_toys_fly_one_by_one_and_land_on_the_island(string island, string shooter)
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var rig = new IslandRig(island, seed);
            var before = rig.Loose.Length;
            var toys = Scenes.Find(shooter)!.Get<GiftToyOpen>()!;
            for (var tap = 0; tap < 12; tap++)
            {
                rig.Tap(IslandRig.At(toys));
                rig.Play(0.1f);
            }
            rig.Play(3);
            Assert.InRange(rig.Loose.Length - before, 1, 4);
            Assert.All(rig.Loose, thing => Assert.InRange(thing.Transform.LocalPosition.X, -Shore, Shore));
        }
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.8f)]
    [InlineData(1.5f)]
    public void What_flies_while_its_island_closes_lies_on_the_ground_then(float pause)
    {
        using var rig = new IslandRig("seaport");
        var island = rig.Island;
        rig.Tap(rig.At(2.2f, 2.2f));
        rig.Play(pause);
        Carry(rig, Scenes.Find<DropToIsland>()!.Dropped!, rig.At(-2.5f, 6));
        rig.Play(0.1f);
        island.Close();
        rig.Play(3);
        Assert.Equal(2, rig.Loose.Length);
        Assert.All(rig.Loose, static thing => Assert.InRange(thing.Transform.LocalPosition.Y, 1, 1.5f));
        Assert.All(rig.Loose, static thing => Assert.Equal(1, thing.Transform.Scale.X, 0.01f));
    }

    [Fact]
    public void Birds_come_one_after_the_other_until_the_island_closes()
    {
        using var rig = new IslandRig("norway");
        IslandBirdMove? last = null;
        for (var birds = 1; birds <= 2; birds++)
        {
            rig.PlayUntil(() => Scenes.Find<IslandBirdMove>() is { } bird && bird != last && IslandRig.At(bird).X is > 500 and < 1500, 20);
            last = Scenes.Find<IslandBirdMove>()!;
            rig.Tap(IslandRig.At(last));
            rig.Play(0.2f);
            Assert.Equal(birds, rig.Loose.Length);
        }
        rig.Island.Close();
        rig.Play(20);
        Assert.Null(Scenes.Find<IslandBirdMove>());
    }

    private static void Carry(IslandRig rig, Component thing, Vector2 to)
    {
        rig.Press(IslandRig.At(thing));
        rig.Move(to);
        rig.Play(0.5f);
        rig.Release();
    }
}
