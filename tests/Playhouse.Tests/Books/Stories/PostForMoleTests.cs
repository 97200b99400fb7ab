using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class PostForMoleTests() : BookPlay("post-for-mole")
{
    [Fact]
    public void Snail_brings_the_letter_through_the_year_and_the_reader_comes_home()
    {
        Open("menu");
        WaitFor("spring");
        Assert.True(IsReading("spring-text"));
        foreach (var flower in (string[])["tulip", "daisy", "crocus"])
            TapOn(flower);
        _show.Play(4);

        Turn("rain");
        TapOn("signpost-strawberries");
        WaitFor("strawberries");
        Turn("autumn");
        TapOn("cloud");
        _show.Play(3);
        Turn("winter");
        Turn("door");
        for (var knocks = 0; knocks < 3; knocks++)
            TapOn("knocker");
        Turn("party");
        Assert.True(Player.IsLastPage());

        GoHome();
    }

    [Fact]
    public void On_the_title_a_hand_shows_who_rests_how_to_begin()
    {
        _show.Tap("post-for-mole");
        WaitFor("menu");
        _show.PlayUntil(() => Scenes.Find("hand")?.Get<Node>() is { Opacity: 1 });
        _show.Tap("read-to-me");
        WaitFor("spring");
    }

    [Fact]
    public void The_drawer_of_pages_leads_to_any_page_and_closes_behind_it()
    {
        Open("menu");
        WaitFor("spring");
        var drawer = Scenes.Find("pages")!.Transform;
        var closed = drawer.Position;
        // Below the desk's own buttons, which lie over every book.
        var (handle, thirdPage) = ((1502, 1010), (1122, 945));
        _show.Tap(handle);
        _show.Play(0.6f);
        _show.Tap(thirdPage);
        WaitFor("log");
        _show.Play(0.6f);
        Assert.Equal(closed, drawer.Position);
    }

    [Theory]
    [InlineData(1512)]
    [InlineData(1659)]
    public void A_second_tap_on_the_handle_of_a_drawer_chooses_nothing_in_it(float handle)
    {
        Open("menu");
        WaitFor("spring");
        _show.Play(1);
        _show.Tap((handle, 1000));
        _show.Play(0.22f);
        _show.Tap((handle, 1000));
        _show.Play(2);
        Assert.Equal(("spring", true), (Page, Player.audioManager.Get("SoundFX")));
        Assert.Contains(Scenes.FindAll<PanelMovement>(), static drawer => drawer.Share > 0.9f);
    }

    [Fact]
    public void A_drawer_opens_though_every_other_tap_on_its_handle_slips()
    {
        Open("menu");
        WaitFor("spring");
        _show.Play(1);
        _show.PlayUntil(() =>
        {
            _show.Drag((1512, 1010), (1512, 980), seconds: 0.08f);
            _show.Play(0.3f);
            _show.Tap((1512, 1010));
            _show.Play(0.4f);
            return Scenes.FindAll<PanelMovement>().Exists(static drawer => drawer.Share > 0.5f);
        }, seconds: 2.5f);
    }

    [Theory]
    [InlineData("read-to-me", true, false)]
    [InlineData("read-myself", false, true)]
    public void Who_reads_alone_hears_a_tip_in_place_of_the_narrator(string choice, bool isRead, bool isTipped)
    {
        Open("menu", choice);
        WaitFor("spring");
        Assert.Equal(isRead, !Scenes.Find("spring-text")!.Get<AudioComponent>()!.IsPaused);
        _show.Play(20.5f);
        var tip = Player.CurrentScene!.allSceneActions.OfType<AudioAction>().Single(sound => sound.tag == "tips");
        Assert.Equal(isTipped, tip.audioSource!.IsPlaying);
    }

    [Fact]
    public void A_touch_of_the_words_reads_them_again()
    {
        Open("menu");
        WaitFor("spring");
        _show.PlayUntil(() => !IsReading("spring-text"), 30);
        _show.Tap("spring-text");
        _show.Play(0.1f);
        Assert.True(IsReading("spring-text"));
    }

    [Fact]
    public void Mole_opens_at_the_third_knock_however_fast_they_come()
    {
        _show.Tap("post-for-mole");
        WaitFor("menu");
        Player.SwitchToPage("door");
        WaitFor("door");
        var knocker = Scenes.Find("knocker-place")!.Get<Node>()!;
        for (var knocks = 1; knocks <= 3; knocks++)
        {
            Assert.True(knocker.Visible);
            _show.Tap("knocker");
        }
        _show.Play(1);
        Assert.False(knocker.Visible);
    }

    [Fact]
    public void Mole_opens_his_letter_when_the_story_says_so_and_its_postscript_waits_for_the_narrator()
    {
        _show.Tap("post-for-mole");
        WaitFor("menu");
        Player.SwitchToPage("party");
        WaitFor("party");
        var letter = Scenes.Find("lower")!.Get<MeshComponent>()!;
        _show.PlayUntil(() => IsReading("party-letter-text"));
        Assert.False(letter.VisibleInHierarchy);
        _show.Play(1.5f);
        Assert.True(letter.VisibleInHierarchy);

        TapOn("letter-open");
        Assert.True(IsReading("party-letter-text"));
        _show.PlayUntil(() => IsReading("postscript-text"));
        Assert.False(IsReading("party-letter-text"));
    }

    [Fact]
    public void Candles_go_out_for_whoever_touches_them_twice_and_can_be_lit_again()
    {
        _show.Tap("post-for-mole");
        WaitFor("menu");
        Player.SwitchToPage("party");
        WaitFor("party");
        foreach (var (candle, left) in (((float, float), int)[])[((786, 767), 2), ((880, 799), 1), ((974, 767), 0), ((880, 799), 1)])
        {
            _show.Tap(candle);
            _show.Play(0.2f);
            _show.Tap(candle);
            _show.Play(0.6f);
            Assert.Equal(left, Scenes.FindAll<FrameAnimationComponent>().Count(IsBurning));
        }

        static bool IsBurning(FrameAnimationComponent thing) => thing is { SceneObject.Name: "candle~1", CurrentFrame: < 3 };
    }

    [Fact]
    public void A_stroke_turns_the_page_and_back_unless_it_begins_on_something_that_answers()
    {
        Open("menu");
        WaitFor("spring");
        _show.Drag("snail", (100, 500));
        _show.Tap((1000, 850));
        _show.Play(1);
        Assert.Equal("spring", Page);
        _show.Drag((1800, 600), (1000, 600));
        WaitFor("rain");
        _show.Drag((600, 200), (1500, 250));
        WaitFor("spring");
    }

    private static bool IsReading(string text) => Scenes.Find(text)!.Get<AudioComponent>()!.IsPlaying;

    private void TapOn(string thing)
    {
        _show.Tap(thing);
        _show.Play(1);
    }
}
