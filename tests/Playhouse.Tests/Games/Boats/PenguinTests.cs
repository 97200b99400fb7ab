using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The four penguins on their iceberg.</summary>
public sealed class PenguinTests : IDisposable
{
    private readonly IslandRig _rig = new("penguins");
    private readonly PenguinDrag[] _penguins = [.. Scenes.FindAll<PenguinDrag>()];
    private readonly PenguinDrop[] _places = [.. Scenes.FindAll<PenguinDrop>()];
    private readonly Vector3[] _homes;

    public PenguinTests() => _homes = [.. _penguins.Select(static penguin => penguin.Transform.LocalPosition)];

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Taps_alone_bring_all_into_places_and_after_their_concert_it_begins_anew()
    {
        for (var round = 1; round <= 2; round++)
        {
            foreach (var penguin in _penguins)
            {
                Assert.False(penguin.isDropped);
                _rig.Tap(IslandRig.At(penguin));
                _rig.Play(0.2f);
            }
            _rig.Play(1.5f);
            Assert.Equal(_penguins.ToHashSet(), [.. _places.Select(static place => place.Penguin!)]);

            // One that is tapped now only hops.
            _rig.Tap(IslandRig.At(_penguins[0]));
            _rig.Play(1);
            Assert.All(_penguins, static penguin => Assert.True(penguin is { isDropped: true, isOnIsland: true }));
            _rig.Play(PenguinBand.ConcertSeconds + 2);
            AssertAllAtHome();
        }
    }

    [Fact]
    public void Each_can_be_carried_into_each_place_and_out_again_and_a_taken_place_refuses_others()
    {
        for (var turn = 0; turn < 4; turn++)
            for (var i = 0; i < 4; i++)
            {
                var (penguin, place) = (_penguins[i], _places[(i + turn) % 4]);
                Carry(penguin, IslandRig.At(place));
                _rig.Play(0.6f);
                Assert.Equal(penguin, place.Penguin);
                Assert.Equal(0, Vector2.Distance(place.Transform.Position, penguin.Transform.Position), 0.01f);

                var other = _penguins[(i + 1) % 4];
                Carry(other, IslandRig.At(place));
                _rig.Play(0.6f);
                Assert.Equal((penguin, false), (place.Penguin, other.isDropped));
                _rig.PlayUntil(() => other.isOnIsland, 20);

                Carry(penguin, _rig.At(7, 5));
                Assert.Null(place.Penguin);
                _rig.PlayUntil(() => penguin.Get<Figure>()!.Shown("eyewear") == "eyewear.goggles");
                _rig.PlayUntil(() => penguin.isOnIsland, 20);
                AssertAllAtHome();
            }
    }

    [Fact]
    public void One_that_falls_past_a_place_isnt_caught_and_one_that_is_only_lifted_sits_down_again()
    {
        var (penguin, place) = (_penguins[0], _places.MinBy(static place => place.Transform.Position.Y)!);
        Carry(penguin, (IslandRig.At(place).X, 1000));
        _rig.Play(2);
        Assert.Null(place.Penguin);

        _rig.PlayUntil(() => penguin.isOnIsland, 20);
        Carry(penguin, IslandRig.At(place));
        _rig.Play(0.6f);
        Carry(penguin, IslandRig.At(place) + (30, 30));
        _rig.Play(0.6f);
        Assert.Equal((penguin, true), (place.Penguin, penguin.isOnIsland));
    }

    [Fact]
    public void A_quick_finger_lets_go_over_a_place_and_the_penguin_lands_there()
    {
        for (var i = 0; i < 4; i++)
        {
            var (penguin, place) = (_penguins[i], _places[i]);
            var (from, to) = (IslandRig.At(penguin), IslandRig.At(place));
            _rig.Press(from);
            for (var step = 1; step <= 6; step++)
            {
                _rig.Move(from + (to - from) * (step / 6f));
                _rig.Play(0.02f);
            }
            _rig.Release();
            _rig.Play(1.2f);
            Assert.Equal((penguin, true), (place.Penguin, penguin.isOnIsland));
        }
    }

    [Fact]
    public void Thrown_anywhere_it_comes_back()
    {
        var penguin = _penguins[1];
        foreach (var height in (float[])[1070, 600, 60])
            foreach (var way in (Vector2[])[(-1, 0), (-1, 1), (0, 1), (1, 1), (1, 0), (0, -1), (0, 0)])
            {
                Vector2 from = (960, height);
                _rig.Press(IslandRig.At(penguin));
                _rig.Move(from);
                _rig.Play(0.4f);
                _rig.Move((Calc.Clamp(from.X + way.X * 950, 5, 1915), Calc.Clamp(from.Y + way.Y * 1000, 5, 1075)));
                _rig.Play(0.08f);
                _rig.Release();
                // As hard as by the quickest finger.
                penguin.rigid!.Velocity = way * 60;
                _rig.PlayUntil(() => penguin is { isOnIsland: true }, 25);
                // It may have flown into a place's reach while the finger still held it.
                if (penguin.isDropped)
                    Carry(penguin, _rig.At(7, 5));
                _rig.PlayUntil(() => penguin is { isOnIsland: true }, 25);
                AssertAllAtHome();
            }
    }

    [Fact]
    public void Thrown_high_out_of_the_picture_it_soon_falls_back()
    {
        var penguin = _penguins[1];
        Carry(penguin, (900, 900));
        penguin.rigid!.Velocity = (0, 60);
        _rig.Play(2);
        Assert.InRange(penguin.GetDistanceWithCameraY(), -5, 5);
    }

    [Theory]
    [InlineData(-3, 5.2f)]
    [InlineData(-4, 2.9f)]
    [InlineData(-2.6f, 3)]
    public void The_giant_peeps_at_a_finger_and_sleeps_on(float x, float y)
    {
        var face = Scenes.Find<SleepingGiant>()!._face;
        for (var taps = 0; taps < 3; taps++)
        {
            _rig.Tap(_rig.At(x, y));
            Assert.Equal("eyes.open", face.Shown("eyes"));
        }
        _rig.Play(1.5f);
        Assert.Equal(("eyes.asleep", Vector3.One), (face.Shown("eyes"), face.Part("eyes.open").Transform.Scale));
    }

    [Fact]
    public void Whoever_is_tapped_as_the_concert_ends_plays_on()
    {
        foreach (var penguin in _penguins)
        {
            _rig.Tap(IslandRig.At(penguin));
            _rig.Play(0.2f);
        }
        _rig.PlayUntil(() => _places.All(static place => place.Penguin is { isOnIsland: true }), 5);
        _rig.PlayUntil(() => _places.Any(static place => place.Penguin == null), 20);
        foreach (var place in _places)
            if (place.Penguin is { } late)
                _rig.Tap(IslandRig.At(late));
        _rig.Play(8);
        Assert.All(_penguins, static penguin => Assert.True(penguin is { isActive: true, isOnIsland: true }));
        Assert.All(_penguins, static penguin => Assert.Equal(Vector3.One, penguin.Transform.Scale));
    }

    [Fact]
    public void No_stars_burst_over_a_closed_island()
    {
        for (var concert = 1; concert <= 2; concert++)
        {
            _rig.PlayUntil(() => _penguins.All(static penguin => penguin is { isOnIsland: true, isDropped: false }), 20);
            foreach (var penguin in _penguins)
            {
                _rig.Tap(IslandRig.At(penguin));
                _rig.Play(0.2f);
            }
            _rig.PlayUntil(() => _places.All(static place => place.Penguin is { isOnIsland: true }), 5);
        }
        Island.CloseIsland();
        _rig.Play(2);
        Assert.Null(_rig.Island.SceneObject.Child("Stars"));
    }

    [Theory]
    [InlineData("held")]
    [InlineData("tapped")]
    [InlineData("hopping")]
    [InlineData("falling")]
    [InlineData("swimming")]
    [InlineData("away")]
    public void Whatever_one_does_when_the_island_closes_it_plays_on_when_that_opens_again(string moment)
    {
        var (busy, sits, place) = (_penguins[0], _penguins[1], _places[0]);
        Carry(sits, IslandRig.At(place));
        _rig.Play(0.6f);
        _rig.Press(IslandRig.At(busy));
        if (moment is not ("tapped" or "hopping"))
        {
            _rig.Move(_rig.At(-1, 7));
            _rig.Play(0.3f);
        }
        if (moment is not ("held" or "tapped"))
            _rig.Release();
        if (moment == "away")
            busy.rigid!.Velocity = (-60, 0);
        _rig.Play(moment switch { "swimming" => 1.5f, "away" => 2, _ => 0.15f });

        _rig.Island.Close();
        _rig.Release();
        _rig.Play(1);
        PenguinDrag[] seated = moment == "hopping" ? [busy, sits] : [sits];
        AssertAtHome(_penguins.Except(seated));
        Assert.All(seated, penguin => Assert.Contains(_places, place => penguin.Transform.Parent == place.Transform));
        Assert.All(_penguins, static penguin => Assert.False(penguin.Get<Collider>()!.Enabled));

        _rig.Island.Open();
        _rig.Play(1.5f);
        Assert.Equal(sits, place.Penguin);
        _rig.Tap(IslandRig.At(busy));
        _rig.Play(1.5f);
        Assert.True(busy is { isDropped: true, isOnIsland: true });
    }

    [Fact]
    public void A_second_finger_changes_nothing_for_the_first()
    {
        var penguin = _penguins[2];
        _rig.Press(IslandRig.At(penguin));
        _rig.Play(0.1f);
        _rig.Tap(IslandRig.At(penguin), finger: 1);
        _rig.Move(_rig.At(3, 7));
        _rig.Play(1);
        Assert.True(penguin is { IsTouching: true, isDropped: false });
        Assert.Equal(0, Vector2.Distance(_rig.At(3, 7), IslandRig.At(penguin)), 40f);
    }

    private void Carry(PenguinDrag penguin, Vector2 to)
    {
        _rig.Press(IslandRig.At(penguin));
        _rig.Move(to);
        _rig.Play(0.6f);
        _rig.Release();
    }

    private void AssertAllAtHome() => AssertAtHome(_penguins);

    private void AssertAtHome(IEnumerable<PenguinDrag> penguins)
    {
        foreach (var penguin in penguins)
        {
            Assert.Equal((true, false, false, false), (penguin.isOnIsland, penguin.isDropped, penguin.isComingBack, penguin.IsTouching));
            Assert.Equal(0, Vector2.Distance(_homes[Array.IndexOf(_penguins, penguin)], penguin.Transform.LocalPosition), 0.01f);
            Assert.Equal(0, Calc.AngleBetween(0, penguin.Transform.Angle), 0.1f);
            Assert.Contains(penguin._animator.Current.StateName, (string[])["Stands", PenguinAnimations.Laughs]);
        }
    }
}
