using Director;
using Playhouse.Games.MagicSchool;
using static Playhouse.Games.MagicSchool.DropObjectColor;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Fingers on chest and plate.</summary>
public sealed class CrystalsTableTests : IDisposable
{
    private const string Crystal = "Red 1";

    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private (int State, DragObject? Crystal) _next;
    private int _judgements;

    public CrystalsTableTests()
    {
        _host.Root.Add("Camera", new Camera { Size = 6 });
        _host.Root.Add(CrystalsRig.Make(hand: false));
        Signals.Get<FormulaStateSignal>().AddListener((state, crystal) => _next = (state, crystal));
        Signals.Get<CheckFormulaSignal>().AddListener(() => _judgements++);
        Start(5, 5, 5);
    }

    private static CrystalsGameManager Manager => Scenes.Find<CrystalsGameManager>()!;

    private static IEnumerable<DragObject> Plate => Scenes.FindAll<DragObject>().Where(crystal => crystal.IsOnPlate);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(4, 0, "plate")]
    [InlineData(4, 2.7f, "plate")]
    [InlineData(4, 3, "chest")]
    [InlineData(0, 0, "plate")]
    [InlineData(-2, 0, "chest")]
    public void A_crystal_falls_onto_the_nearest_place_within_reach_or_flies_back(float x, float y, string end)
    {
        Drag(Crystal, (x, y));

        var crystal = Find(Crystal);
        Assert.Equal(end == "plate", crystal.IsOnPlate);
        AssertLiesInItsPlace(crystal);
    }

    [Fact]
    public void A_place_of_another_color_takes_no_crystal()
    {
        _driver.Tap("Blue 3");
        _host.Play(0.3f);

        Drag(Crystal, (-6, -1.5f));

        Assert.Equal(Find(Crystal).StartDropPosition, Find(Crystal).currentDropPosition);
        AssertLiesInItsPlace(Find(Crystal));
    }

    [Fact]
    public void Where_the_hand_puts_crystals_down_the_whole_plate_can_be_filled()
    {
        for (var move = 0; move < 15; move++)
        {
            Assert.Equal(CrystalsFormula.IsShort, _next.State);
            Drag(_next.Crystal!.SceneObject.Name, (4, 0));
        }

        Assert.Equal(CrystalsFormula.IsRight, _next.State);
        Assert.Equal(15, Plate.Select(crystal => crystal.currentDropPosition).Distinct().Count());
        Drag("Pink 1", (4, 0));
        AssertLiesInItsPlace(Find("Pink 1"));
        _driver.Tap("Pink 1");
        Assert.True(Find("Pink 1").IsInChest);
    }

    [Fact]
    public void What_is_too_much_comes_home_where_the_hand_leads_it()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Start(1, 1, 1);
        // The last one takes the place of the first, and above all of them there is room for blue crystals.
        foreach (var crystal in (string[])["Blue 1", "Blue 2", "Blue 3", "Red 1", "Red 2", "Red 3", "Red 3"])
        {
            _driver.Tap(crystal);
            _host.Play(0.2f);
        }

        for (var move = 0; move < 3; move++)
        {
            Assert.Equal(CrystalsFormula.IsTooMuch, _next.State);
            Drag(_next.Crystal!.SceneObject.Name, _next.Crystal.StartDropPosition!.Transform.Position);
        }

        Assert.Equal((CrystalsFormula.IsShort, Yellow), (_next.State, _next.Crystal!.color));
        Assert.Equal([Red, Blue], Plate.Select(crystal => crystal.color));
    }

    [Fact]
    public void A_full_plate_takes_no_more_and_the_hints_lead_out_of_it()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Start(2, 1, 1);
        foreach (var crystal in Scenes.FindAll<DragObject>().Where(crystal => crystal.color != Red).Take(15).ToArray())
        {
            _driver.Tap(crystal.SceneObject.Name);
            _host.Play(0.2f);
        }

        _next = default;
        _driver.Tap(Crystal);
        _host.Play(0.6f);
        Assert.True(Find(Crystal).IsInChest);
        AssertLiesInItsPlace(Find(Crystal));

        for (var move = 0; move < 20 && _next.Crystal is { } crystal; move++)
            Drag(crystal.SceneObject.Name, _next.State == CrystalsFormula.IsShort ? (4, 0) : crystal.StartDropPosition!.Transform.Position);
        Assert.Equal([Red, Red, Blue, Yellow], Plate.Select(crystal => crystal.color));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    public void A_tap_sends_a_crystal_over_and_another_one_back(int slip)
    {
        foreach (var isOnPlate in (bool[])[true, false, true])
        {
            var place = At(Find(Crystal).Transform.Position);
            _driver.Drag(place, place + (slip, 0), seconds: 0.2f);
            _host.Play(0.2f);
            Assert.Equal(isOnPlate ? [Find(Crystal)] : [], Plate);
            AssertLiesInItsPlace(Find(Crystal));
        }
    }

    [Fact]
    public void A_crystal_that_still_bounces_can_be_taken_again()
    {
        _driver.Drag(Crystal, At((4, 0)), seconds: 0.5f);
        _driver.Play(0.2f);
        Drag(Crystal, (-8, -2.5f));

        Assert.Empty(Plate);
        AssertLiesInItsPlace(Find(Crystal));
        Assert.Equal((CrystalsFormula.IsShort, Red), (_next.State, _next.Crystal!.color));
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("pause")]
    [InlineData("another finger presses the button")]
    public void A_held_crystal_is_put_down_when_play_is_cut_short(string cut)
    {
        _driver.Carry(Crystal, At((0, 3)));
        Assert.Equal(100, Find(Crystal).sprite.Order);

        if (cut == "focus")
            _host.Host.Focus(false);
        else if (cut == "pause")
        {
            _host.Host.Pause(true);
            _host.Host.Pause(false);
        }
        else
            Manager.CheckButtonPress();
        _host.Play(0.5f);

        AssertLiesInItsPlace(Find(Crystal));
    }

    [Fact]
    public void A_held_crystal_stays_in_its_finger_when_another_one_taps_it()
    {
        _driver.Carry(Crystal, At((0, 3)), seconds: 0.5f);
        _driver.Tap(Crystal, finger: 1);
        _host.Play(0.3f);

        Assert.Equal((true, 100), (Find(Crystal).IsInChest, Find(Crystal).sprite.Order));
    }

    [Fact]
    public void Nothing_moves_before_the_formula_was_shown_nor_after_the_judgement_and_that_comes_once()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Signals.Get<CanDragSignal>().Dispatch(false);
        Start(1, 1, 1, wait: 3.8f);
        Drag(Crystal, (4, 0));
        Manager.CheckButtonPress();
        Assert.Empty(Plate);
        Assert.Equal(0, _judgements);

        Manager.ScaleCheckButtonDown();
        for (var press = 0; press < 3; press++)
            Manager.ScaleCheckButtonUp();
        Manager.CheckButtonPress();
        Drag(Crystal, (4, 0));

        Assert.Empty(Plate);
        Assert.Equal(1, _judgements);
    }

    [Fact]
    public void A_reset_in_the_swirl_brings_every_crystal_home()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Start(1, 1, 1);
        foreach (var color in CrystalsRig.Colors.Take(3))
            Drag($"{color} 1", (4, 0));
        Manager.CheckButtonPress();
        _host.Play(1);
        Assert.All(Plate, crystal => Assert.InRange(crystal.Transform.Scale.X, 0.1f, 0.9f));

        Signals.Get<ResetTheGameSignal>().Dispatch();
        _host.Play(2);

        Assert.Empty(Plate);
        Assert.All(Scenes.FindAll<DragObject>(), AssertLiesInItsPlace);
    }

    private static DragObject Find(string name) => Scenes.Find(name)!.Get<DragObject>()!;

    private static Vector2 At(Vector2 world) => Camera.Main!.ToScreen(world);

    private static void AssertLiesInItsPlace(DragObject crystal)
    {
        var place = crystal.currentDropPosition!;
        Assert.Equal(0, Vector3.Distance(place.Transform.Position, crystal.Transform.Position), 0.001f);
        Assert.Equal((Vector3.One, place.LayerOrder, false), (crystal.Transform.Scale, crystal.sprite.Order, place.isEmpty));
    }

    /// <summary>Of red, blue and yellow crystals.</summary>
    private void Start(int red, int blue, int yellow, float wait = 4)
    {
        Signals.Get<TargetColorsAndAmountSignal>().Dispatch(new(Red, Blue, Yellow), new(red, blue, yellow));
        Signals.Get<StartTheGameSignal>().Dispatch();
        Signals.Get<TargetPotionColorSignal>().Dispatch(PotionColor.Blue);
        _host.Play(wait);
    }

    private void Drag(string crystal, Vector2 to)
    {
        _driver.Carry(crystal, At(to), seconds: 0.3f);
        _driver.Play(0.5f);
        _driver.Release();
        _host.Play(0.6f);
    }
}
