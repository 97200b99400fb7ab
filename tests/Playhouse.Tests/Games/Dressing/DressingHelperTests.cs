/*
 * Tests small helpers of the dressing game one at a time: who gets bored, when photo buttons are
 * announced, which kind of clothes is due, how idles are drawn and how stars follow a finger. Each
 * test adds just the parts it needs to the root of an otherwise unprepared room, drives them by
 * direct calls, signals or touches, and compares what was heard or shown.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;

namespace Playhouse.Tests.Games.Dressing;

public sealed class DressingHelperTests : GameTests
{
    public DressingHelperTests() => Running.Start("Room A");

    private static SceneObject Root => Scenes.Active.Root;

    /// <summary>
    /// A chance of 1 gives two bored heroes and -1 gives one. With a single hero there is no second
    /// to pick, so even a chance of 1 gives one.
    /// </summary>
    [Theory]
    [InlineData(4, 1, 2)]
    [InlineData(4, -1, 1)]
    [InlineData(1, 1, 1)]
    public void One_hero_gets_bored_or_two_different_ones(int heroes, int chance, int bored)
    {
        var heard = new List<HeroName>();
        Signals.Get<SetHeroBoredSignal>().AddListener(heard.Add);
        var dispatcher = Root.Add(new BoredAnimationDispatcher
        {
            _heroNames = Enum.GetValues<HeroName>()[..heroes],
            _randomizer = Root.Add(new MinMaxValueRandomizer()),
            _multipleBoredChance = chance,
            _multipleBoredRandomizer = Root.Add(new SequencedValueRandomizer()),
        });
        // Called once the names are set and before the first draw.
        dispatcher.SetRandomMax();

        // The draw is random, so it is repeated. Equal counts with and without Distinct show that
        // no hero was picked twice in one round.
        for (var time = 0; time < 20; time++)
        {
            heard.Clear();
            dispatcher.SetHeroBored();
            Assert.Equal(bored, heard.Distinct().Count());
            Assert.Equal(bored, heard.Count);
        }
    }

    [Fact]
    public void The_photo_buttons_come_with_the_first_cloth_and_are_announced_until_they_were_seen()
    {
        var rooms = Root.Add(new ScenesManagerDressing());
        var button = Root.Add("Button");
        var announcement = Root.Add(new SimpleAction());
        var changer = Root.Add(new DressingPhotoButtonsChanger { _buttons = [button], _firstShowAction = announcement });
        var seen = new List<bool>();
        // Notes whether the button was on show at the moment of each announcement.
        announcement._actionInvoked.Add(() => seen.Add(button.Active));

        // Not yet permitted, this call announces while the button is hidden, giving false. The
        // next one shows the button and announces it, giving true. The third adds nothing, as the
        // button has been seen by then.
        changer.ChangeButtons();
        rooms.SetCanShowButton(true);
        changer.ChangeButtons();
        changer.ChangeButtons();

        Assert.Equal([false, true], seen);
    }

    [Fact]
    public void The_next_kind_of_clothes_is_shown_once_the_child_has_put_on_the_present_one()
    {
        var tutorials = Root.Add(new DressingClothTutorialContainer());
        foreach (var type in HeroClothSet.Kinds)
            tutorials._dressingTutorials.Add(new DressingClothTutorial { _clothType = type });
        Running.Frame();
        ClothType[] order = [.. tutorials._dressingTutorials.Select(tutorial => tutorial.ClothType)];

        foreach (var (step, type) in order.Index())
        {
            Assert.Equal(type, Due());
            // Success with another kind must not move the tutorial on; only the kind that is due
            // does. After the third kind the turn comes round to the first.
            Signals.Get<SuccessClothSignal>().Dispatch(order[(step + 1) % 3]);
            Assert.Equal(type, Due());
            Signals.Get<SuccessClothSignal>().Dispatch(type);
        }
        Assert.Equal(order[0], Due());

        ClothType Due() => ((DressingClothTutorial)tutorials.GetDressingTutorial()).ClothType;
    }

    [Fact]
    public void Each_hero_shows_all_of_its_idles_before_any_comes_again()
    {
        // One behaviour serves both animators in turn, so it has to keep a separate round for
        // each. Nine draws per hero make three rounds, and each must hold 0, 1 and 2 in some
        // order.
        var behaviour = new DressingRandomAnimationPlay(animationCount: 3);
        var machine = new AnimatorMachine { Parameters = [Parameter.Int("RandomIndex")], States = [new("Idle", new Clip("idle", 1))] };
        Animator[] heroes = [Root.Add("Cat").Add(new Animator(machine)), Root.Add("Tiger").Add(new Animator(machine))];
        var shown = heroes.Select(_ => new List<int>()).ToArray();

        for (var time = 0; time < 9; time++)
            foreach (var (index, hero) in heroes.Index())
            {
                behaviour.OnEnter(hero);
                shown[index].Add(hero.GetInt("RandomIndex"));
            }

        Assert.All(shown, indices => Assert.All(indices.Chunk(3), round => Assert.Equal([0, 1, 2], round.Order())));
    }

    [Fact]
    public void Stars_hurry_after_the_first_finger_and_burst_where_it_only_tapped()
    {
        Root.Add("Camera", new Camera());
        var stars = new PointerParticles();
        Root.Add(FingerGlow.Make(stars));
        Running.Frame();

        Running.Press((960, 540));
        // The second finger must not draw the stars away from the first, which goes on to x 1460.
        // That is 500 to the right of its start and lies at 5 in the world.
        Running.Press((100, 100), finger: 1);
        Running.Move((1460, 540));
        Running.Play(1);
        Assert.Equal(5, stars.Transform.Position.X, tolerance: 0.05f);
        Running.Release();
        Assert.False(stars.pressParticle.IsPlaying || stars.trailRenderer!.Emits);
        // Lifts the second finger too, so that the tap below is a fresh first touch.
        Running.ReleaseAll();

        Running.Tap((100, 100));
        Assert.True(stars.pressParticle.IsPlaying);
    }
}
