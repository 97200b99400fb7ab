using Director;
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;
using Playhouse.Services;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ColoringByTaskTests : GameTests
{
    private const string Picture = "ColoringByCodePicture";

    private readonly PaintingChild _painter;

    public ColoringByTaskTests()
    {
        Running.Games = [ColoringByTaskGame.Module];
        _painter = new PaintingChild(Running);
    }

    private static bool IsFinished => Scenes.Find("Next") is { ActiveInTree: true };

    private static int Sounds => Census.OfSurface().Counts["sound"];

    private static string[] Painted => [.. Scenes.FindAll<ColoringMenuItemVisualization>()
        .Select(item => item._spriteRenderer!.Sprite!.Name)
        .Where(name => name.EndsWith("-colored", StringComparison.Ordinal))];

    [Fact]
    public void A_collection_is_painted_to_its_end_from_the_wheel_and_back()
    {
        Enter(GamesType.ColoringByCode);
        PlayUntil(() => Scenes.Find("cow") != null);
        Running.Play(0.5f);
        Running.Tap("Way plus");
        Running.Wheel((960, 500), -2);
        Running.Play(1);
        var voice = LogSounds();
        Running.Tap("cow");
        foreach (var (picture, zoneCount) in ((string, int)[])[("cow", 14), ("barn", 20)])
        {
            _painter.WaitForPicture();
            Assert.Contains($"say-{picture}.en", voice.Said);
            PlayUntil(() => voice.Said.Contains("task-plus.en"));
            Assert.Equal(zoneCount, PaintingChild.Zones.Count);
            Assert.All(PaintingChild.Zones, zone => Assert.Contains('+', zone.ZoneExerciseText.Text));
            _painter.Paint();
            PlayUntil(() => IsFinished);
            Assert.True(Scenes.Find<LivingPicture>()!.SceneObject.GetBelow<Animator>()!.IsIn("Alive"));
            Running.Play(1);
            Running.Tap("Next");
        }

        PlayUntil(() => Scenes.Find("cow") != null);
        Running.Play(0.5f);
        Assert.Equal(["cow-icon-colored", "barn-icon-colored"], Painted);
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void A_paint_can_be_carried_to_its_zone_or_to_what_moves_above_it()
    {
        Open(Picture);
        _painter.WaitForPicture();
        Carry(PaintingChild.Zones[0], to: PaintingChild.Place(PaintingChild.Zones[0]));
        var wing = Scenes.Find<ZoneOverlay>()!;
        Carry(wing._zone._zone, to: new Place(Camera.Main!.ToScreen(wing.Get<SpriteRenderer>()!.WorldBounds.Center)));
    }

    [Theory]
    [InlineData(45, 6)]
    [InlineData(65, 5)]
    public void A_finger_that_only_slips_off_its_pot_paints_nothing(float way, int zonesLeft)
    {
        Open(Picture);
        _painter.WaitForPicture();
        foreach (var pot in Scenes.FindAll<ColoringButtonRichText>().ToArray())
        {
            var rim = (Vector2)pot.Transform.Position + (0, 75);
            Running.Drag(rim, rim + (0, way), seconds: 0.15f);
        }
        Assert.Equal(zonesLeft, PaintingChild.Zones.Count);
    }

    [Fact]
    public void A_half_done_picture_is_not_kept()
    {
        Open(Picture);
        _painter.WaitForPicture();
        _painter.Paint(left: 1);
        Running.Tap(Corner.Button);
        PlayUntil(() => Scenes.Find("chick") != null);
        Running.Play(0.5f);
        Assert.Empty(Painted);
        Running.Tap("chick");
        _painter.WaitForPicture();
        Assert.Equal(6, PaintingChild.Zones.Count);
    }

    [Fact]
    public void A_zone_touched_before_any_paint_is_chosen_is_answered_by_the_pots()
    {
        Open(Picture);
        _painter.WaitForPicture();
        var zone = PaintingChild.Zones[0];
        var pots = Scenes.FindAll<ColoringButtonRichText>().ToArray();
        var before = Sounds;
        Running.Press(PaintingChild.Place(zone));
        Assert.Equal(before + 1, Sounds);
        foreach (var pot in pots)
            PlayUntil(() => pot.Transform.Scale.X > 1.1f, seconds: 0.5f);
        Assert.Contains(zone, PaintingChild.Zones);
    }

    [Fact]
    public void A_wing_is_touched_and_painted_along_with_its_body()
    {
        Open(Picture);
        _painter.WaitForPicture();
        var body = PaintingChild.Zones.Single(zone => zone.SpriteRenderers.Count == 3);
        Running.Tap(new Place((Vector2)PaintingChild.Pot(body)!.Transform.Position));
        Running.Tap("like-zone-5");
        Assert.DoesNotContain(body, PaintingChild.Zones);
        Assert.All(body.SpriteRenderers, part => Assert.Equal(body.ZoneColor, part.Color));
    }

    [Fact]
    public void A_used_up_pot_clinks_but_is_not_chosen()
    {
        Open(Picture);
        _painter.WaitForPicture();
        _painter.Paint(left: 4);
        Running.Play(1);
        var usedUp = Scenes.FindAll<TouchReaction>().Single(thing => thing.SceneObject.Name == "Closed");
        var chosen = Scenes.Find<PaintPots>()!.Chosen;
        Running.Press(new Place((Vector2)usedUp.Transform.Position));
        Assert.True(usedUp.Voice.IsPlaying);
        Assert.Same(chosen, Scenes.Find<PaintPots>()!.Chosen);
    }

    [Fact]
    public void A_helping_hand_follows_the_choice_of_another_paint()
    {
        Open(Picture);
        _painter.WaitForPicture();
        var zone = PaintingChild.Zones[0];
        var other = PaintingChild.Zones.First(other => PaintingChild.Pot(other) != PaintingChild.Pot(zone));
        Choose(zone);
        Running.Tap(PaintingChild.Place(other));
        Running.Tap(PaintingChild.Place(other));
        AssertShown(zone);
        Choose(other);
        AssertShown(other);

        void Choose(IColoringZone zone) => Running.Tap(new Place((Vector2)PaintingChild.Pot(zone)!.Transform.Position));

        void AssertShown(IColoringZone zone)
        {
            Running.Play(2);
            Assert.Equal(Camera.Main!.ToScreen(zone.ZoneExerciseTransform.Position), Scenes.Find<HintHand>()!.Position);
            Assert.Same(zone, Assert.Single(PaintingChild.Zones, free => free.SpriteRenderers[0].Color != Color.White));
        }
    }

    [Fact]
    public void Whoever_tries_all_paints_and_errs_once_is_not_shown_the_answer()
    {
        Open(Picture);
        _painter.WaitForPicture();
        _painter.Paint(left: 5);
        foreach (var zone in PaintingChild.Zones.DistinctBy(PaintingChild.Pot).Reverse())
            Running.Tap(new Place((Vector2)PaintingChild.Pot(zone)!.Transform.Position));
        Running.Tap(PaintingChild.Place(PaintingChild.Zones[^1]));
        Running.Play(4);
        Assert.Equal(5, PaintingChild.Zones.Count);
        Assert.All(Scenes.FindAll<HintHand>(), hand => Assert.Equal(0, hand.Alpha));
    }

    [Fact]
    public void Several_fingers_on_the_last_zones_bring_one_celebration()
    {
        Open(Picture);
        _painter.WaitForPicture();
        _painter.Paint(left: 2);
        var (next, last) = (PaintingChild.Zones[0], PaintingChild.Zones[1]);
        Assert.Same(PaintingChild.Pot(next), PaintingChild.Pot(last));
        var finales = 0;
        Scenes.Find<ColoringTaskHandler>()!.TaskCompleted += _ => finales++;
        Running.Press(PaintingChild.Place(next), finger: 1);
        Running.Press(PaintingChild.Place(next), finger: 2);
        Running.Press(PaintingChild.Place(last), finger: 3);
        Running.Press(PaintingChild.Place(last), finger: 4);
        Running.ReleaseAll();
        PlayUntil(() => IsFinished);
        // Whatever is tapped in the finished picture belongs to it.
        Running.Storm(40);
        Assert.Equal(1, finales);
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.8f)]
    public void A_celebration_is_not_heard_in_the_row_of_pictures(float seconds)
    {
        Open(Picture);
        Scenes.Find<LoopedSequencedSoundPlayer>()!.Stop();
        Finish();
        Running.Play(seconds);
        Running.Tap(Corner.Button);
        PlayUntil(() => Scenes.Find("chick") != null);
        Running.Play(0.2f);
        var loudest = 0f;
        Running.Host.Host.Mixer.Listener = samples => loudest = MathF.Max(loudest, samples.ToArray().Max());
        Running.Play(1);
        Assert.Equal(0, loudest);
    }

    [Fact]
    public void Leaving_at_its_end_leaves_nothing() => AssertLeavesNothing(Picture, Finish, () =>
    {
        Finish();
        PlayUntil(() => IsFinished);
        Running.Play(1);
    });

    private void Finish()
    {
        _painter.WaitForPicture();
        _painter.Paint();
    }

    private void Carry(IColoringZone zone, Place to)
    {
        Running.Drag(new Place((Vector2)PaintingChild.Pot(zone)!.Transform.Position), to);
        Assert.DoesNotContain(zone, PaintingChild.Zones);
    }
}
